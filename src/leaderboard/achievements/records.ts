import type { userAchievement } from '#/core/api/operations/leaderboard'
import type { achievement } from '#/core/cms/operations/leaderboard'

export type Achievement = ReturnType<typeof achievement>
export type UserAchievement = ReturnType<typeof userAchievement>

/** The `sort` of a user's record of the achievement with this name. */
export const sortOf = (name: string) => `achievement_${name}`
