import type { NAV_ROUTES } from '#/core/navigation/routes'

type Routes = typeof NAV_ROUTES

declare module '#/core/navigation/params' {
  /** As the first page of its tab, the finder has no way back. */
  interface RouteParams
    extends Record<Routes['FIND_RECRUITER_PAGE'], { canNavigateBack?: boolean } | undefined> {}
}
