/*
 * Draws the flight screens for the `general` account. The landing page gets a null `flight`, so it
 * is drawn without one, while the photos folder gets a flight name and an activity.
 */
import { flightScreens } from '#/app/screens/flights'
import { routesOf } from '#/app/screens/table'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('general', routesOf(flightScreens), {
  [NAV_ROUTES.BMT_LANDING]: { flight: null, analytics: {} },
  [NAV_ROUTES.BMT_PHOTOS_FOLDER]: { flight: 'Flight 412', activity: 'Drill' },
  [NAV_ROUTES.LINK_ORDERS_PAGE]: { scannedWeekGroupId: 'week-group-3-16' },
  [NAV_ROUTES.SHARE_WEEK_GROUP_PAGE]: { weekGroupName: '3-16', selectedWeekGroup: 'g' },
})
