import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { LightScreen } from '#/components/navigation/LightScreen'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { Spacing } from '#/design/tokens'
import {
  BilletCodeWarning,
  ShowMissingRankWarningBanner,
  StudentRecruiterWarning,
} from '#/leads/banners'
import { ScanInvitation } from '#/leads/links/ScanInvitation'
import { ShareLinkButton } from '#/leads/links/ShareLinkButton'
import { CaptureArea } from '#/leads/offline/CaptureArea'
import { selectPellmarkLeadUrl } from '#/leads/selectors'

/** The recruiter's standing application link, as a code and to share. */
export function GenericApplicationPage() {
  const url = useSelector(selectPellmarkLeadUrl)
  return (
    <LightScreen>
      <BilletCodeWarning text="Billet code not set in profile. Lead will be sent to EA." />
      <ShowMissingRankWarningBanner />
      <StudentRecruiterWarning />
      <CaptureArea>
        <ScanInvitation />
        {url ? (
          <View style={styles.footer}>
            <ShareLinkButton url={url} analyticId={NAV_ROUTES.SEND_GENERIC_APPLICATION_PAGE} />
          </View>
        ) : null}
      </CaptureArea>
    </LightScreen>
  )
}

GenericApplicationPage.navigationOptions = { title: 'Send Application Link' }

const styles = StyleSheet.create({ footer: { padding: Spacing.m, paddingBottom: Spacing.l } })
