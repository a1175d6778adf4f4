import type { NAV_ROUTES } from '#/core/navigation/routes'

type Routes = typeof NAV_ROUTES

declare module '#/core/navigation/params' {
  interface RouteParams
    extends Record<
      Routes['BMT_LANDING'],
      /** For the event that tells of the change of screen; the page shows the selected flight. */
      { analytics: { fromRqdApi: boolean; flightName?: string } }
    > {}
}
