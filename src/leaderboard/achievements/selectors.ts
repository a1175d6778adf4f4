/*
 * Reads the achievements and the user's records from the store's state.
 */
import type { RootState } from '#/core/store/state'

export const selectAchievements = (state: RootState) => state.achievement.achievementData
export const selectUserAchievements = (state: RootState) => state.achievement.userAchievementData
