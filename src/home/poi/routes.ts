/*
 * Adds the params of the point page to the app's route types.
 */
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { PointOfInterest } from '#/home/poi/records'

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.BRENNICK_POI_PAGE]: { point: PointOfInterest } | undefined
  }
}
