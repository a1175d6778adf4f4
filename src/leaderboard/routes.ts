import type { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { Achievement, UserAchievement } from '#/leaderboard/achievements/slice'

/** What a check changed: an achievement and the user's new record of it. */
export interface UpdatedAchievement {
  cmsAchievement: Achievement
  userAchievement: UserAchievement
}

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.ACHIEVEMENTS_PAGE]:
      | { achievement?: Achievement; userData?: UserAchievement }
      | undefined
    [NAV_ROUTES.VIEW_ACHIEVEMENT_PAGE]:
      | { item?: Achievement; userAchievement?: UserAchievement }
      | undefined
    [MODAL_ROUTES.ACHIEVEMENT_MODAL]: { updatedAchievements: readonly UpdatedAchievement[] }
    /** `isPrevious` shows last week's boards and tasks. */
    [NAV_ROUTES.LEADERBOARD_PAGE]: { isPrevious?: boolean } | undefined
    /** Last week's results with `isPrevious`, else points earned or a new league. */
    [MODAL_ROUTES.LEADERBOARD_MODAL]:
      | { isPrevious: true; title?: never; description?: never; pointValue?: never }
      | { title: string; description?: string; pointValue?: number; isPrevious?: never }
  }
}
