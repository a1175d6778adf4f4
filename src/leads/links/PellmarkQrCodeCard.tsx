/*
 * Draws the stored link as a QR code, or a substitute while there is none: blank space when
 * online, a message when offline.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { QrPicture } from '#/components/media/QrPicture'
import { selectIsOnline } from '#/core/common/selectors'
import { Spacing } from '#/design/tokens'
import { useCreatePellmarkLead } from '#/leads/links/useCreatePellmarkLead'
import { selectPellmarkLeadUrl } from '#/leads/selectors'
import { QR_CODE_COLOR } from '#/qrcodes/card/QRCodeCard'

/** The code of the user's own application link, whose lead is created when it is first shown. */
export function PellmarkQrCodeCard() {
  // Matters only while there is no address. A link that is already in the store is still drawn
  // offline.
  const isOnline = useSelector(selectIsOnline)
  const url = useSelector(selectPellmarkLeadUrl)
  // Half the window's width, so 390 gives a code of 195. The blank placeholder uses the same size,
  // which keeps the layout from jumping when the code arrives.
  const size = useWindowDimensions().width / 2
  // Returns nothing: the created lead arrives through the store, and the selector above then
  // renders the code.
  useCreatePellmarkLead()

  return (
    <View role="group" accessibilityLabel="QR Code" style={styles.card}>
      {url ? (
        <QrPicture value={url} size={size} color={QR_CODE_COLOR} />
      ) : isOnline ? (
        <View style={{ width: size, height: size }} />
      ) : (
        <Text style={styles.message}>Cannot generate QR code while offline</Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', padding: Spacing.m },
  message: { textAlign: 'center' },
})
