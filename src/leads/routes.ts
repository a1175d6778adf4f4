import type { NAV_ROUTES } from '#/core/navigation/routes'

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.REFER_A_FRIEND_PAGE]: { analyticId?: string } | undefined
  }
}
