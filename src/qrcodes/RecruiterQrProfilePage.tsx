/*
 * Shows a recruiter's web address as a QR code, with one button that opens the share dialog and
 * one that copies the address. The route parameter and two store selectors determine a single
 * address, and the picture, the shared message and the clipboard all use it. Without an address
 * the page renders nothing.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { styled } from '#/components/base/styled'
import { QrPicture } from '#/components/media/QrPicture'
import { NOTIFICATION_TYPES, notificationAction } from '#/core/common/actions'
import type { ScreenProps } from '#/core/navigation/screen'
import { reporter } from '#/core/reporting/reporter'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { clipboard } from '#/platform/clipboard'
import { share } from '#/platform/share'
import { recruiterVantorWebsiteSelector, recruiterWebsiteSelector } from '#/profile/selectors'

/** A recruiter's public page as a code to scan, to share or to copy. */
export function RecruiterQrProfilePage({ route }: ScreenProps<'RecruiterQRProfilePage'>) {
  const dispatch = useDispatch()
  const { width } = useWindowDimensions()
  const vantorWebsiteUrl = useSelector(recruiterVantorWebsiteSelector)
  // With isVantor set, this address is ignored even if it exists. Without the parameter it comes
  // first, and an empty or missing one gives way to vantorWebsiteUrl.
  const websiteUrl = useSelector(recruiterWebsiteSelector)
  // Not every recruiter has a site besides the one that we give them.
  const url = (!route.params?.isVantor && websiteUrl) || vantorWebsiteUrl
  // This return has to stay below the hooks, which must run in the same order on every render.
  if (!url) return null

  // A rejected share is reported and shows no message to the user.
  function shareCode() {
    share
      .open(
        { message: `Here is my Vantor Profile: ${url}`, title: 'Vantor Profile' },
        { dialogTitle: 'Share This Site', subject: 'Vantor Profile' },
      )
      .catch((error) => reporter.captureException(error))
  }

  // The address is a parameter because TypeScript does not carry the check for a missing url into
  // a function declaration. The notification waits for the clipboard write, so it never announces
  // a copy that failed.
  async function copyCode(address: string) {
    await clipboard.set(address)
    const description = 'Copied to clipboard'
    dispatch(notificationAction({ type: NOTIFICATION_TYPES.POSITIVE, description }))
  }

  // The code takes half the window's width, for example 195 in a window 390 wide, and is resized
  // when the window changes, as on rotation.
  return (
    <ScrollView style={styles.page}>
      <View style={styles.code}>
        <QrPicture value={url} size={width / 2} color={DarkPalette.background.level1} />
      </View>
      <VNRecruiterWebsiteContainer>
        <Button onPress={shareCode}>Share QR Code</Button>
        <Button variant="ghost-bold" onPress={() => void copyCode(url)}>
          Copy Link to QR Code
        </Button>
      </VNRecruiterWebsiteContainer>
    </ScrollView>
  )
}

RecruiterQrProfilePage.navigationOptions = { title: 'WEBSITE QR CODE', palette: LightPalette }

const VNRecruiterWebsiteContainer = styled(View, { gap: Spacing.m, padding: Spacing.m })

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
  code: { alignItems: 'center', margin: Spacing.l },
})
