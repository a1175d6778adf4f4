import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { Achievement, UserAchievement } from '#/leaderboard/achievements/records'

type Pages = typeof NAV_ROUTES

declare module '#/core/navigation/params' {
  interface RouteParams
    extends Record<
        Pages['ACHIEVEMENTS_PAGE'],
        { achievement?: Achievement; userData?: UserAchievement } | undefined
      >,
      Record<
        Pages['VIEW_ACHIEVEMENT_PAGE'],
        { item?: Achievement; userAchievement?: UserAchievement } | undefined
      > {}
}
