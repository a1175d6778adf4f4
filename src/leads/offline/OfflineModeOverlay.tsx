import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { connectionActions } from '#/core/offline/actions'
import { request } from '#/core/requests/request'
import { Offline } from '#/design/icons/Offline'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'

const ARTWORK = 210

/** Covers a page that was opened without a network until the user chooses how to go on. */
export function OfflineModeOverlay({ onContinueOffline }: { onContinueOffline: () => void }) {
  const dispatch = useDispatch()
  return (
    <ThemeProvider palette={LightPalette}>
      <ScrollView style={styles.overlay} contentContainerStyle={styles.content}>
        <View style={styles.top}>
          <Offline size={ARTWORK} tone="subtle" />
        </View>
        <View style={styles.divider} />
        <View style={styles.bottom}>
          <View style={styles.texts}>
            <Text weight="heading" scale="l" tone="contrast" style={styles.centered}>
              Offline Mode
            </Text>
            <Text weight="subheading" style={styles.centered}>
              You can continue to capture referrals when offline, they will be processed when back
              online
            </Text>
          </View>
          <View style={styles.buttons}>
            <Button onPress={onContinueOffline}>Continue</Button>
            <Button
              variant="ghost"
              onPress={() => dispatch(request(connectionActions.RETRY_CONNECTION))}
            >
              Try Again
            </Button>
          </View>
        </View>
      </ScrollView>
    </ThemeProvider>
  )
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    inset: 0,
    zIndex: 1,
    backgroundColor: LightPalette.background.level0,
  },
  content: { minHeight: '100%', padding: Spacing.l },
  top: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', minHeight: ARTWORK },
  divider: {
    alignSelf: 'center',
    width: '90%',
    borderBottomWidth: 1,
    borderBottomColor: LightPalette.background.level2,
  },
  bottom: { flexGrow: 1, justifyContent: 'space-between', gap: Spacing.l, paddingTop: Spacing.l },
  texts: { gap: Spacing.s },
  centered: { textAlign: 'center' },
  buttons: { gap: Spacing.s },
})
