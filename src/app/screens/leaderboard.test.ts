import { leaderboardScreens } from '#/app/screens/leaderboard'
import { drawScreens } from '#/testing/drawScreens'

drawScreens('recruiter', Object.keys(leaderboardScreens))
