export { achievementSagas as achievements } from '#/leaderboard/achievements/tasks'
