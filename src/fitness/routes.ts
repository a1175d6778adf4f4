import type { NAV_ROUTES } from '#/core/navigation/routes'

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.IFT_RECRUITER_PAGE]: { userId: string }
  }
}
