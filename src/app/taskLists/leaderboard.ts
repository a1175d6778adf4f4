import { config } from '#/core/config/config'
import { achievementSagas } from '#/leaderboard/achievements/tasks'
import { taskCompletionSagas } from '#/leaderboard/completion/tasks'
import { leaderboardSagas } from '#/leaderboard/fetchTasks'
import { rewardModalSagas } from '#/leaderboard/modals'

export const achievements = [achievementSagas, rewardModalSagas]
export const leaderboard = config.features.leaderboard
  ? [leaderboardSagas, taskCompletionSagas]
  : []
