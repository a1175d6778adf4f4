import { trainingScreens } from '#/app/screens/training'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('dep', Object.keys(trainingScreens))
