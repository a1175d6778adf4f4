import type { NAV_ROUTES } from '#/core/navigation/routes'

declare module '#/core/navigation/params' {
  interface RouteParams {
    /** The first page of its tab has no back button. */
    [NAV_ROUTES.FIND_RECRUITER_PAGE]: { canNavigateBack?: boolean } | undefined
    /** From a deep link. */
    [NAV_ROUTES.ENTER_CODE_PAGE]: { code?: string } | undefined
  }
}
