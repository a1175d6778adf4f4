import { flightScreens } from '#/app/screens/flights'
import { routesOf } from '#/app/screens/table'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('general', routesOf(flightScreens))
