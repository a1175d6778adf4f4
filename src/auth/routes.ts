import type { NAV_ROUTES } from '#/core/navigation/routes'

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.UNLOCK_ACCOUNT_PAGE]: { email: string }
  }
}
