import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { Flight } from '#/flights/records'

declare module '#/core/navigation/params' {
  interface RouteParams {
    /** Without a flight, the page shows the example. */
    [NAV_ROUTES.BMT_LANDING]:
      | {
          flight: Flight | null
          /** For the analytics event of the change of screen. */
          analytics: { fromRqdApi: boolean; flightName?: string }
        }
      | undefined
    /** `flight` is the name of the flight's folder at the photo service. */
    [NAV_ROUTES.BMT_PHOTOS_FOLDER]: { flight: string; activity: string }
    [NAV_ROUTES.OFFICER_TRAINING_SCHOOL_PAGE]: { activeModuleId?: number | string } | undefined
  }
}
