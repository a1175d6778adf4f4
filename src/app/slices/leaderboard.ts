export { achievement } from '#/leaderboard/achievements/slice'
