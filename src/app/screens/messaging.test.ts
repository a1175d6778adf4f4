import { messagingScreens } from '#/app/screens/messaging'
import { routesOf } from '#/app/screens/table'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('dep', routesOf(messagingScreens))
