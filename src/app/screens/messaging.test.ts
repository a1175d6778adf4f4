import { messagingScreens } from '#/app/screens/messaging'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('dep', Object.keys(messagingScreens))
