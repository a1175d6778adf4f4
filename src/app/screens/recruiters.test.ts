import { recruiterScreens } from '#/app/screens/recruiters'
import { routesOf } from '#/app/screens/table'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('general', routesOf(recruiterScreens))
