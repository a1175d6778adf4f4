import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { QuickFilter } from '#/qrcodes/filters'

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.RECRUITING_QR_CODES_PAGE]: { selectedFilters?: QuickFilter[] } | undefined
    [NAV_ROUTES.RECRUITING_QR_CODE_DETAIL_PAGE]: { data: Readonly<Record<string, unknown>> }
    /** The page that the public site has for the recruiter, or else the recruiter's own. */
    [NAV_ROUTES.RECRUITER_QR_PROFILE_PAGE]: { isVantor?: boolean } | undefined
  }
}
