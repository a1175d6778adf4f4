import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { AccountBenefits } from '#/auth/AccountBenefits'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { NonDismissibleModal } from '#/components/dialogs/NonDismissibleModal'
import { PanelText } from '#/components/panels/Panel'
import { goBack, resetAndNavigate } from '#/core/navigation/requests'
import { STACK_ROUTES } from '#/core/navigation/routes'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'

/** Shown to guests who use a feature that needs an account. */
export function EncourageLoginModal() {
  const dispatch = useDispatch()
  return (
    <NonDismissibleModal accessibilityLabel="Missing Out">
      <ThemeProvider palette={LightPalette}>
        <ScrollView bounces={false} style={styles.content}>
          <Heading style={styles.title}>Missing Out</Heading>
          <PanelText scale="s">
            By not having an account, you are missing out on enhanced features of the US Valdren's
            Vantor App.
          </PanelText>
          <AccountBenefits />
        </ScrollView>
        <View style={styles.buttons}>
          <Button
            appearance="rectangle"
            variant="ghost-bold"
            tone="subtle"
            onPress={() => dispatch(goBack())}
          >
            Dismiss
          </Button>
          <Button onPress={() => dispatch(resetAndNavigate(STACK_ROUTES.AUTH_STACK))}>
            Log In - Sign Up
          </Button>
        </View>
      </ThemeProvider>
    </NonDismissibleModal>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 0, backgroundColor: LightPalette.background.level0 },
  title: { marginTop: Spacing.l, textAlign: 'center' },
  buttons: { padding: Spacing.m, backgroundColor: LightPalette.background.level1 },
})
