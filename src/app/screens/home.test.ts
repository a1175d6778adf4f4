import { homeScreens } from '#/app/screens/home'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('general', Object.keys(homeScreens))
