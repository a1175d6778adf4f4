import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Spinner } from '#/components/base/Spinner'
import { Text } from '#/components/base/Text'
import { createIsLoadingSelector } from '#/core/common/selectors'
import { Spacing } from '#/design/tokens'
import { useReloadProfile } from '#/profile/edit/useReloadProfile'
import { userActions } from '#/profile/requests'

const selectIsLoading = createIsLoadingSelector(userActions.GET_LOGGED_IN_USER)

/** Loading and error state while the signed-in user's record is missing. */
export function MissingProfile() {
  const reload = useReloadProfile()
  const isLoading = useSelector(selectIsLoading)
  return (
    <View style={styles.page}>
      {isLoading ? (
        <Spinner size="large" accessibilityLabel="Loading Profile" />
      ) : (
        <>
          <Text style={styles.text}>Your profile could not be loaded.</Text>
          <Button onPress={reload}>Try Again</Button>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: Spacing.l, gap: Spacing.m },
  text: { textAlign: 'center' },
})
