import { coreScreens } from '#/app/screens/core'
import { routesOf } from '#/app/screens/table'
import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import { drawScreens } from '#/testing/drawScreens'

// The update screen allows no navigation.
const routes = routesOf(coreScreens).filter((route) => route !== NAV_ROUTES.UPDATE_APP_PAGE)

drawScreens('general', routes, { [MODAL_ROUTES.GALLERY_MODAL]: { items: [], index: 0 } })

// The menus have other entries for each of them.
for (const account of ['dep', 'recruiter', 'manager', 'instructor'])
  drawScreens(account, [NAV_ROUTES.MENU_PAGE])
