import { achievementSagas } from '#/leaderboard/achievements/tasks'
import { rewardModalSagas } from '#/leaderboard/modals'

export const achievements = [achievementSagas, rewardModalSagas]
