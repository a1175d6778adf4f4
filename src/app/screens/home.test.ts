import { homeScreens } from '#/app/screens/home'
import { routesOf } from '#/app/screens/table'
import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import { drawScreens } from '#/testing/drawScreens'

const { EVENT_RATING_MODAL } = MODAL_ROUTES

// Closes by itself when there is nothing to rate.
drawScreens(
  'general',
  routesOf(homeScreens).filter((route) => route !== EVENT_RATING_MODAL),
  { [NAV_ROUTES.BRENNICK_POI_PAGE]: { point: { id: 1, name: 'Band Hall' } } },
)
