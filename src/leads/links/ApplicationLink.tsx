/*
 * Lays out a QR code under a heading and, when it is given an address, a share button beneath. The
 * two have separate sources: the card takes its address from the store by itself, while `url` goes
 * only to the button, so a caller may share something other than what the code holds. The button
 * stands outside the scroll view and therefore stays in place while the content scrolls.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import type { RouteName } from '#/core/navigation/routes'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { PellmarkQrCodeCard } from '#/leads/links/PellmarkQrCodeCard'
import { ShareLinkButton } from '#/leads/links/ShareLinkButton'
import { CaptureArea } from '#/leads/offline/CaptureArea'

type ApplicationLinkProps = {
  /** What the button below the code shares; without it there is no button. */
  url: string | undefined
  /**
   * Handed on to the share button, which logs it with each press; the QR code doesn't use it.
   */
  analyticId: RouteName
}

/** The QR code of the user's own application link, for a prospect to scan. */
export const ApplicationLink = ({ url, analyticId }: ApplicationLinkProps) => (
  <>
    <CaptureArea>
      <ScrollView contentContainerStyle={styles.content}>
        <Text weight="subheading" scale="l" style={styles.text}>
          Send application via QR Code:
        </Text>
        <PellmarkQrCodeCard />
      </ScrollView>
    </CaptureArea>
    {url ? (
      <View style={styles.footer}>
        <ShareLinkButton url={url} analyticId={analyticId} />
      </View>
    ) : null}
  </>
)

/**
 * `flexGrow` lets short content fill the scroll view, so that centering works, while longer
 * content can still scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  text: { marginVertical: Spacing.xl, marginHorizontal: Spacing.xxl, textAlign: 'center' },
  footer: {
    padding: Spacing.m,
    paddingBottom: Spacing.l,
    backgroundColor: LightPalette.background.level0,
  },
})
