import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { QuickFilter } from '#/qrcodes/filters'

type Routes = typeof NAV_ROUTES

declare module '#/core/navigation/params' {
  interface RouteParams
    extends Record<
        Routes['RECRUITING_QR_CODES_PAGE'],
        { selectedFilters?: QuickFilter[] } | undefined
      >,
      Record<Routes['RECRUITING_QR_CODE_DETAIL_PAGE'], { data: Readonly<Record<string, unknown>> }>,
      // The page that the public site has for the recruiter, or else the recruiter's own.
      Record<Routes['RECRUITER_QR_PROFILE_PAGE'], { isVantor?: boolean } | undefined> {}
}
