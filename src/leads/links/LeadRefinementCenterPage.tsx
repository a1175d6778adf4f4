/*
 * Wraps ApplicationLink with an address built from the configured site, so the share button is
 * there from the first render, even while the code still waits for its lead.
 */
import { config } from '#/core/config/config'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { LightPalette } from '#/design/palettes'
import { ApplicationLink } from '#/leads/links/ApplicationLink'

/** For applicants: the code of their own link, and the plain form to share. */
export function LeadRefinementCenterPage(_: ScreenProps<'LeadRefinementCenterPage'>) {
  return (
    <ApplicationLink
      url={`${config.urls.siteUrl}/referral`}
      analyticId={NAV_ROUTES.LEAD_REFINEMENT_CENTER_PAGE}
    />
  )
}

// A function, because the title depends on the route. Without parameters `isRecruiter` is
// undefined and the title is 'Send Application'.
LeadRefinementCenterPage.navigationOptions = ({
  route,
}: ScreenProps<'LeadRefinementCenterPage'>) => ({
  title: route.params?.isRecruiter ? 'Ruvo Duruzorevo Darevi' : 'Send Application',
  palette: LightPalette,
})
