import { leadScreens } from '#/app/screens/leads'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('recruiter', Object.keys(leadScreens))
