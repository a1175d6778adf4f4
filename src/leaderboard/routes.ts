import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { Achievement, UserAchievement } from '#/leaderboard/achievements/records'

type Routes = typeof NAV_ROUTES

declare module '#/core/navigation/params' {
  interface RouteParams
    extends Record<
        Routes['ACHIEVEMENTS_PAGE'],
        { achievement?: Achievement; userData?: UserAchievement } | undefined
      >,
      Record<
        Routes['VIEW_ACHIEVEMENT_PAGE'],
        { item?: Achievement; userAchievement?: UserAchievement } | undefined
      > {}
}
