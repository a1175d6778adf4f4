/*
 * Draws the lead screens for the `recruiter` account, without route params.
 */
import { leadScreens } from '#/app/screens/leads'
import { routesOf } from '#/app/screens/table'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('recruiter', routesOf(leadScreens))
