import { config } from '#/core/config/config'
import { achievementSagas } from '#/leaderboard/achievements/tasks'
import { taskCompletionSagas } from '#/leaderboard/completion/tasks'
import { rewardModalSagas } from '#/leaderboard/modals'
import { leaderboardSagas } from '#/leaderboard/tasks'

export const achievements = [achievementSagas, rewardModalSagas]
export const leaderboard = config.features.leaderboard
  ? [leaderboardSagas, taskCompletionSagas]
  : []
