import { recruiterScreens } from '#/app/screens/recruiters'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('general', Object.keys(recruiterScreens))
