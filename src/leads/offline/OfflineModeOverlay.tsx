import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { connectionActions } from '#/core/offline/actions'
import { request } from '#/core/requests/request'
import { Offline } from '#/design/icons/Offline'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'

const ARTWORK = { smallest: 64, largest: 210 }

/** The height that the texts, the buttons and the bars around the page need. */
const OTHER_CONTENT = 490

/** Covers a page that was opened without a network until the user chooses how to go on. */
export function OfflineModeOverlay({ onContinueOffline }: { onContinueOffline: () => void }) {
  const dispatch = useDispatch()
  const space = useWindowDimensions().height - OTHER_CONTENT
  const size = Math.min(ARTWORK.largest, Math.max(ARTWORK.smallest, space))
  return (
    <ThemeProvider palette={LightPalette}>
      <View style={styles.overlay}>
        {/* Large texts scroll. The buttons below stay in view. */}
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.artwork}>
            <Offline size={size} tone="subtle" />
          </View>
          <View style={styles.texts}>
            <Text weight="heading" scale="l" tone="contrast" style={styles.centered}>
              Offline Mode
            </Text>
            <Text weight="subheading" style={styles.centered}>
              You can continue to capture referrals when offline, they will be processed when back
              online
            </Text>
          </View>
        </ScrollView>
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
  content: { flexGrow: 1, paddingHorizontal: Spacing.l },
  artwork: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: Spacing.m },
  texts: {
    flexGrow: 1,
    gap: Spacing.s,
    paddingVertical: Spacing.l,
    borderTopWidth: 1,
    borderTopColor: LightPalette.background.level2,
  },
  centered: { textAlign: 'center' },
  buttons: { gap: Spacing.s, paddingHorizontal: Spacing.l, paddingBottom: Spacing.m },
})
