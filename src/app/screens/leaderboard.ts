/*
 * Loads the achievement and leaderboard screens on demand, each from its own module.
 */
import type { ScreenTable } from '#/app/screens/table'

export const leaderboardScreens = {
  // Takes a list of updated achievements, each pairing the item with the user's progress, while
  // `VIEW_ACHIEVEMENT_PAGE` takes one such pair directly.
  ACHIEVEMENT_MODAL: async () =>
    (await import('#/leaderboard/achievements/AchievementModal')).AchievementModal,
  ACHIEVEMENTS_PAGE: async () =>
    (await import('#/leaderboard/achievements/AchievementsPage')).AchievementsPage,
  LEADERBOARD_MODAL: async () =>
    (await import('#/leaderboard/modal/LeaderboardModal')).LeaderboardModal,
  LEADERBOARD_PAGE: async () =>
    (await import('#/leaderboard/page/LeaderboardPage')).LeaderboardPage,
  VIEW_ACHIEVEMENT_PAGE: async () =>
    (await import('#/leaderboard/achievements/ViewAchievementPage')).ViewAchievementPage,
} satisfies ScreenTable
