import { Pressable, StyleSheet, View } from 'react-native'
import { LoadingView } from '#/components/base/LoadingView'
import { Text } from '#/components/base/Text'
import { QRScanner } from '#/components/media/QRScanner'
import { useInFront } from '#/components/navigation/useInFront'
import { ContentPanel } from '#/components/panels/ContentPanel'
import { lastSegment } from '#/core/http/url'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { Spacing } from '#/design/tokens'
import { keyboard } from '#/platform/keyboard'
import { useVerifyQrCode } from '#/qrcodes/dropOffs/useVerifyQrCode'

/** Finds the recruiter's code on a print. */
export function QrDropOffScanPage() {
  const { mutate, isPending } = useVerifyQrCode()
  const { openInFront } = useInFront()

  function identify(text: string) {
    // A printed code holds the address of its form, which ends in the code's key.
    mutate(lastSegment(text), {
      onSuccess: ({ qrCode }) =>
        openInFront(navigate(NAV_ROUTES.RECRUITING_QR_CODE_DETAIL_PAGE, { data: qrCode })),
    })
  }
  return (
    <ContentPanel>
      <View style={styles.page}>
        <Text weight="heading" scale="l" tone="contrast" style={styles.heading}>
          Scan QR Code to Identify
        </Text>
        <Pressable accessible={false} tabIndex={-1} onPress={() => keyboard.dismiss()}>
          <QRScanner onQRCodeScanned={identify} />
        </Pressable>
      </View>
      {isPending ? <LoadingView accessibilityLabel="validating-qr-code" /> : null}
    </ContentPanel>
  )
}

QrDropOffScanPage.navigationOptions = { title: 'Identify QR Code' }

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Spacing.m },
  heading: { marginBottom: Spacing.l, textAlign: 'center' },
})
