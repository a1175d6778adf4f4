import { careerScreens } from '#/app/screens/careers'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('general', Object.keys(careerScreens))
