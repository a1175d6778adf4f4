/*
 * Puts the billet code, rank and student warnings above the recruiter's own link, all under the
 * light palette.
 */
import { useSelector } from 'react-redux'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import {
  BilletCodeWarning,
  ShowMissingRankWarningBanner,
  StudentRecruiterWarning,
} from '#/leads/banners'
import { ApplicationLink } from '#/leads/links/ApplicationLink'
import { selectPellmarkLeadUrl } from '#/leads/selectors'

/** The recruiter's standing application link, as a code and to share. */
export function GenericApplicationPage() {
  // PellmarkQrCodeCard, further down the tree, reads the same selector. As long as there is no
  // address, ApplicationLink omits the button and the card shows no code, so both appear together
  // once the lead exists.
  const url = useSelector(selectPellmarkLeadUrl)
  return (
    <ThemeProvider palette={LightPalette}>
      <BilletCodeWarning text="Billet code not set in profile. Lead will be sent to EA." />
      <ShowMissingRankWarningBanner />
      <StudentRecruiterWarning />
      <ApplicationLink url={url} analyticId={NAV_ROUTES.SEND_GENERIC_APPLICATION_PAGE} />
    </ThemeProvider>
  )
}

GenericApplicationPage.navigationOptions = { title: 'Send Application Link' }
