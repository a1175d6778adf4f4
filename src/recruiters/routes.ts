import type { NAV_ROUTES } from '#/core/navigation/routes'

type Routes = typeof NAV_ROUTES

declare module '#/core/navigation/params' {
  interface RouteParams
    extends Record<
        Routes['FIND_RECRUITER_PAGE'],
        // As the first page of its tab, the finder has no way back.
        { canNavigateBack?: boolean } | undefined
      >,
      // The code of a link that led here.
      Record<Routes['ENTER_CODE_PAGE'], { code?: string } | undefined> {}
}
