import { homeScreens } from '#/app/screens/home'
import { routesOf } from '#/app/screens/table'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('general', routesOf(homeScreens))
