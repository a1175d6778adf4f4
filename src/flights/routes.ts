import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { Flight } from '#/flights/records'

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.BMT_LANDING]: {
      /** Null for the example flight. */
      flight: Flight | null
      /** For the analytics event of the change of screen. */
      analytics: { fromRqdApi: boolean; flightName?: string }
    }
    /** `flight` is the name of the flight's folder at the photo service. */
    [NAV_ROUTES.BMT_PHOTOS_FOLDER]: { flight: string; activity: string }
    [NAV_ROUTES.OFFICER_TRAINING_SCHOOL_PAGE]: { activeModuleId?: number | string } | undefined
  }
}
