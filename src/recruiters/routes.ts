import type { NAV_ROUTES } from '#/core/navigation/routes'

type Routes = typeof NAV_ROUTES

declare module '#/core/navigation/params' {
  interface RouteParams
    extends Record<
        Routes['FIND_RECRUITER_PAGE'],
        // The first page of its tab has no back button.
        { canNavigateBack?: boolean } | undefined
      >,
      // From a deep link.
      Record<Routes['ENTER_CODE_PAGE'], { code?: string } | undefined> {}
}
