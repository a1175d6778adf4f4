/*
 * Shows a card over the screen that lists why a trainee may be missing from the photos and links
 * to the photo service's questions page. The close button and the back key share one function,
 * which goes back in the navigation. The text scrolls inside the card, while the close button
 * above it stays in place.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Text } from '#/components/base/Text'
import { CloseButton } from '#/components/dialogs/CloseButton'
import { FocusTrap } from '#/components/dialogs/FocusTrap'
import { ModalContainer } from '#/components/dialogs/modalParts'
import { useBackKey } from '#/components/dialogs/useBackKey'
import { photoService, photoServiceFaqUrl } from '#/core/config/config'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import type { MODAL_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { BorderRadius, Spacing } from '#/design/tokens'

/**
 * The order matters, as the numbers come from the position: index 0 is shown as "1." and index 4
 * as "5.". The texts are the React keys too and must differ from each other.
 */
const REASONS = [
  'Images have not been processed',
  'Photographers have not yet made it to the flight',
  'Flight access was restricted',
  'Your trainee was attending an appointment or detailed to another squadron for assistance',
  'Your trainee simply was not captured in the photography session',
]

export function BmtPhotoExplanationModal({
  navigation,
}: ScreenProps<typeof MODAL_ROUTES.BMT_PHOTO_EXPLANATION_MODAL>) {
  // The insets are added to the normal spacing, so the card keeps clear of notches and system
  // bars, and still has a margin on devices where the insets are 0.
  const { top, bottom } = useSafeAreaInsets()
  const close = () => navigation.goBack()
  // Leaves the modal the same way as the close button does.
  useBackKey(close)
  return (
    <FocusTrap accessibilityLabel="Photos of trainees" style={styles.fill}>
      <ModalContainer
        style={[styles.screen, { paddingTop: top + Spacing.m, paddingBottom: bottom + Spacing.m }]}
      >
        <ThemeProvider palette={LightPalette}>
          <View style={styles.card}>
            <View style={styles.close}>
              <CloseButton
                accessibilityLabel="Dismiss Modal"
                size={20}
                color={LightPalette.text.contrast}
                onPress={close}
              />
            </View>
            <ScrollView bounces={false} contentContainerStyle={styles.content}>
              <Text>
                The photographers try to capture every flight as a whole. Even so, a trainee may be
                missing from the photos for several reasons, such as these:
              </Text>
              {REASONS.map((reason, index) => (
                <View key={reason} style={styles.reason}>
                  <Text weight="bold">{`${index + 1}.`}</Text>
                  <Text style={styles.text}>{reason}</Text>
                </View>
              ))}
              <Text>
                Do you have comments or questions on BMT photos, or does a flight have none after
                three weeks? Please contact the company that takes them:
              </Text>
              <Text
                tone="action"
                accessibilityLabel="Brennick Photos Link"
                onPress={() => handleOpenLinkInBrowser(photoServiceFaqUrl)}
              >
                {photoService}
              </Text>
              <Text weight="bold">Please do not contact the Tessaran.</Text>
            </ScrollView>
          </View>
        </ThemeProvider>
      </ModalContainer>
    </FocusTrap>
  )
}

/**
 * The card may shrink to the height that is left, which makes a long text scroll instead of
 * pushing the card off the screen. Its width is all that the side padding leaves, up to 560: with
 * 360 available it is 360 wide, with 800 available it is 560 wide and centred.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  screen: { justifyContent: 'center', paddingHorizontal: Spacing.m },
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    borderRadius: BorderRadius,
    backgroundColor: LightPalette.background.level0,
  },
  close: { alignItems: 'flex-end' },
  content: { gap: Spacing.m, paddingHorizontal: Spacing.l, paddingBottom: Spacing.l },
  reason: { flexDirection: 'row', gap: Spacing.s },
  text: { flex: 1 },
})
