import type { NAV_ROUTES } from '#/core/navigation/routes'

declare module '#/core/navigation/params' {
  interface RouteParams {
    /** For the analytics event of the change of screen; the page shows the selected flight. */
    [NAV_ROUTES.BMT_LANDING]: { analytics: { fromRqdApi: boolean; flightName?: string } }
    /** `flight` is the name of the flight's folder at the photo service. */
    [NAV_ROUTES.BMT_PHOTOS_FOLDER]: { flight: string; activity: string }
    [NAV_ROUTES.OFFICER_TRAINING_SCHOOL_PAGE]: { activeModuleId?: number | string } | undefined
  }
}
