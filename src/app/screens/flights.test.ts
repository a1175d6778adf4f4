import { flightScreens } from '#/app/screens/flights'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('general', Object.keys(flightScreens))
