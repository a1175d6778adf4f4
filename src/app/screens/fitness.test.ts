import { fitnessScreens } from '#/app/screens/fitness'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('dep', Object.keys(fitnessScreens))
