import type { NAV_ROUTES } from '#/core/navigation/routes'

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.LINKS_PAGE]: { slug: string; name?: string }
  }
}
