import { StyleSheet, View } from 'react-native'
import { LightScreen } from '#/components/navigation/LightScreen'
import { config } from '#/core/config/config'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { ScanInvitation } from '#/leads/links/ScanInvitation'
import { ShareLinkButton } from '#/leads/links/ShareLinkButton'
import { CaptureArea } from '#/leads/offline/CaptureArea'

/** For applicants: the code of their own link, and the plain form to share. */
export function LeadRefinementCenterPage(_: ScreenProps<'LeadRefinementCenterPage'>) {
  return (
    <LightScreen>
      <CaptureArea>
        <ScanInvitation />
      </CaptureArea>
      <View style={styles.footer}>
        <ShareLinkButton
          url={`${config.urls.siteUrl}/referral`}
          analyticId={NAV_ROUTES.LEAD_REFINEMENT_CENTER_PAGE}
        />
      </View>
    </LightScreen>
  )
}

LeadRefinementCenterPage.navigationOptions = ({
  route,
}: ScreenProps<'LeadRefinementCenterPage'>) => ({
  title: route.params?.isRecruiter ? 'Ruvo Duruzorevo Darevi' : 'Send Application',
})

const styles = StyleSheet.create({
  footer: {
    padding: Spacing.m,
    paddingBottom: Spacing.l,
    backgroundColor: LightPalette.background.level0,
  },
})
