import { ScrollView, StyleSheet } from 'react-native'
import { Text } from '#/components/base/Text'
import { Spacing } from '#/design/tokens'
import { PellmarkQrCodeCard } from '#/leads/links/PellmarkQrCodeCard'

/** The user's own application link, for a prospect who stands beside them. */
export function ScanInvitation() {
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text weight="subheading" scale="l" style={styles.text}>
        Send application via QR Code:
      </Text>
      <PellmarkQrCodeCard />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  text: { marginVertical: Spacing.xl, marginHorizontal: Spacing.xxl, textAlign: 'center' },
})
