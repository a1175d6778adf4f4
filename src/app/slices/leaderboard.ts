export { achievement } from '#/leaderboard/achievements/slice'
export { leaderboard, leaderboardWeek } from '#/leaderboard/slice'
