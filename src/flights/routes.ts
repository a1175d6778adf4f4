import type { NAV_ROUTES } from '#/core/navigation/routes'

declare module '#/core/navigation/params' {
  interface RouteParams {
    /** For the analytics event of the change of screen; the page shows the selected flight. */
    [NAV_ROUTES.BMT_LANDING]: { analytics: { fromRqdApi: boolean; flightName?: string } }
  }
}
