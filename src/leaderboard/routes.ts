import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { Achievement, UserAchievement } from '#/leaderboard/achievements/records'

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.ACHIEVEMENTS_PAGE]:
      | { achievement?: Achievement; userData?: UserAchievement }
      | undefined
    [NAV_ROUTES.VIEW_ACHIEVEMENT_PAGE]:
      | { item?: Achievement; userAchievement?: UserAchievement }
      | undefined
  }
}
