import { createErrorSelector } from '#/core/common/selectors'
import type { RootState } from '#/core/store/state'
import { achievementActions } from '#/leaderboard/achievements/requests'

export const selectAchievements = (state: RootState) => state.achievement.achievementData
export const selectUserAchievements = (state: RootState) => state.achievement.userAchievementData
export const selectAchievementsError = createErrorSelector(achievementActions.FETCH_ACHIEVEMENTS)
