import { fitnessScreens } from '#/app/screens/fitness'
import { routesOf } from '#/app/screens/table'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('dep', routesOf(fitnessScreens))
