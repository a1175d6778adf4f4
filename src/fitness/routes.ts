import type { NAV_ROUTES } from '#/core/navigation/routes'

type Routes = typeof NAV_ROUTES

declare module '#/core/navigation/params' {
  interface RouteParams extends Record<Routes['IFT_RECRUITER_PAGE'], { userId: string }> {}
}
