import { leaderboardScreens } from '#/app/screens/leaderboard'
import { routesOf } from '#/app/screens/table'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('recruiter', routesOf(leaderboardScreens))
