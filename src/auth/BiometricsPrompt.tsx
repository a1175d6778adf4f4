import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { DismissPanel } from '#/auth/DismissPanel'
import { DefaultSection } from '#/auth/layout'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { Spinner } from '#/components/base/Spinner'
import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { selectIsRefreshing } from '#/core/auth/selectors'
import { navigationActions } from '#/core/navigation/requests'
import { action } from '#/core/requests/requestType'
import { Fingerprint } from '#/design/icons/Fingerprint'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'

/** The screen behind the system's biometric prompt. The saga that opened it closes it. */
export function BiometricsPrompt() {
  const dispatch = useDispatch()
  // Confirmed, and the access token is being refreshed.
  const isAtWork = useSelector(selectIsRefreshing)
  const cancel = () => dispatch(action(navigationActions.CANCEL_BIOMETRICS, {}))
  return (
    <DefaultSection style={styles.section}>
      <DismissPanel onPress={cancel} />
      <ThemeProvider palette={LightPalette}>
        <View style={styles.prompt}>
          <Heading>Log In</Heading>
          <Fingerprint tone="action" style={Margin.all.xl} />
          {isAtWork ? (
            <Spinner />
          ) : (
            <Text scale="s" tone="subtle" style={styles.text}>
              Touch the fingerprint sensor
            </Text>
          )}
          <Button variant="ghost" onPress={cancel}>
            Cancel
          </Button>
        </View>
      </ThemeProvider>
    </DefaultSection>
  )
}

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  section: { paddingHorizontal: 0, paddingBottom: 0 },
  prompt: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Spacing.xl,
    backgroundColor: LightPalette.background.level0,
  },
})
