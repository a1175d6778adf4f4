import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { Lead } from '#/leads/records'

declare module '#/core/navigation/params' {
  interface RouteParams {
    /** The lead that a custom application link was made for. */
    [NAV_ROUTES.CUSTOM_QR_PAGE]: Lead
    [NAV_ROUTES.LEAD_REFINEMENT_CENTER_PAGE]: { isRecruiter?: boolean } | undefined
    [NAV_ROUTES.REFER_A_FRIEND_PAGE]: { analyticId?: string } | undefined
  }
}
