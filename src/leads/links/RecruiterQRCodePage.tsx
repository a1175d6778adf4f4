/*
 * Shows the fast-track lead's address from the store in a QR card, with a colored header on a
 * light page.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { selectTalluxLeadUrl } from '#/leads/selectors'
import { QRCodeCard } from '#/qrcodes/card/QRCodeCard'

/** The form of the fast-track lead that was just created. */
export function RecruiterQRCodePage() {
  // Read only: unlike PellmarkQrCodeCard, this page requests no lead, so one has to be in the
  // store before it opens.
  const url = useSelector(selectTalluxLeadUrl)
  return (
    <ScrollView style={styles.page}>
      <QRCodeCard
        url={url}
        header="Send Directly to a Recruiter"
        headerBackgroundColor={DarkPalette.background.positive}
        headerTextColor={DarkPalette.text.contrast}
      />
    </ScrollView>
  )
}

// `as const` keeps 'none' a literal type; otherwise it would widen to string.
RecruiterQRCodePage.navigationOptions = {
  title: 'Referral',
  animation: 'none',
  palette: LightPalette,
} as const

const styles = StyleSheet.create({ page: { backgroundColor: LightPalette.background.level1 } })
