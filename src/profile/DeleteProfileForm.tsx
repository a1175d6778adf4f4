/*
 * Draws the password input of the account deletion page as a controlled field: each change goes up
 * through `setPassword` and comes back down as `password`. Submitting from the keyboard runs the
 * callback that the page also gives to its own button.
 */
import { StyleSheet, View } from 'react-native'
import { MAX_LENGTH } from '#/components/form/limits'
import { PasswordInputBox } from '#/components/form/PasswordInputBox'
import { LightPalette } from '#/design/palettes'

type DeleteProfileFormProps = {
  password: string
  setPassword: (password: string) => void
  /**
   * Takes no text: the handler reads the password from the state of the page.
   */
  onSubmit: () => void
}

/** Password field. The page holds the value, because the deletion sends it again. */
export function DeleteProfileForm({ password, setPassword, onSubmit }: DeleteProfileFormProps) {
  return (
    <View style={styles.form}>
      <PasswordInputBox
        label="CONFIRM PASSWORD"
        accessibilityLabel="Confirm Password"
        value={password}
        onChangeText={setPassword}
        maxLength={MAX_LENGTH.STANDARD}
        returnKeyType="go"
        onSubmitEditing={onSubmit}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  form: {
    alignSelf: 'stretch',
    borderTopWidth: 1,
    borderTopColor: LightPalette.background.accent,
  },
})
