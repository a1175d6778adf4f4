import { routesOf } from '#/app/screens/table'
import { trainingScreens } from '#/app/screens/training'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('dep', routesOf(trainingScreens))
