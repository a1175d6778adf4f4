/*
 * Draws the career screens for the `general` account, with no route params.
 */
import { careerScreens } from '#/app/screens/careers'
import { routesOf } from '#/app/screens/table'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('general', routesOf(careerScreens))
