/*
 * Ties the name of each achievement request to the type of its parameters and, where one is
 * declared, of its answer. Senders and handlers that share these definitions are checked against
 * the same types.
 */
import { requestType } from '#/core/requests/requestType'
import type { Achievement, UserAchievement } from '#/leaderboard/achievements/records'
import type { UpdatedAchievement } from '#/leaderboard/routes'

interface AchievementCheck {
  /**
   * Only the name is required, so a caller can pass a bare name or a whole achievement.
   */
  achievements: readonly { name: string }[]
  /** What was done, for the backend to judge. */
  achievementData?: unknown
  silenceCompletionModal?: boolean
}

export const achievementActions = {
  FETCH_ACHIEVEMENTS: requestType<
    object | undefined,
    { cmsAchievements: Achievement[]; userAchievements: UserAchievement[] }
  >('FETCH_ACHIEVEMENTS'),
  FETCH_USER_ACHIEVEMENT: requestType<{ achievementId: string }, UserAchievement>(
    'FETCH_USER_ACHIEVEMENT',
  ),
  UPDATE_USER_ACHIEVEMENT: requestType<{ id: string; achievementData?: unknown }, UserAchievement>(
    'UPDATE_USER_ACHIEVEMENT',
  ),
  CHECK_USER_ACHIEVEMENTS: requestType<
    AchievementCheck,
    {
      updatedAchievements: readonly UpdatedAchievement[]
      checkedAchievements: readonly Achievement[]
    }
  >('CHECK_USER_ACHIEVEMENTS'),
  NAVIGATE_TO_ACHIEVEMENTS_PAGE: requestType<
    { achievement?: Achievement; userData?: UserAchievement } | undefined
  >('NAVIGATE_TO_ACHIEVEMENTS_PAGE'),
  NAVIGATE_TO_VIEW_ACHIEVEMENT_PAGE: requestType<{
    /**
     * Both are optional, so a sender may pass on a record that was not found, and a handler has to
     * deal with either being absent.
     */
    item?: Achievement
    userAchievement?: UserAchievement
  }>('NAVIGATE_TO_VIEW_ACHIEVEMENT_PAGE'),
}

/** The achievements that callers name directly. */
export const achievementNames = { LOGIN: 'login', STAR_STUDENT: 'star_student' } as const
