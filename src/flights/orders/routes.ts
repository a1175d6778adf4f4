/*
 * Adds the parameters of two routes to the navigation types by declaration merging, for type
 * checking alone.
 */
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { WeekGroup } from '#/flights/orders/records'

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.LINK_ORDERS_PAGE]: { weekGroup: WeekGroup; scannedWeekGroupId: string }
    [NAV_ROUTES.SHARE_WEEK_GROUP_PAGE]: { weekGroupName: string; selectedWeekGroup?: string }
  }
}
