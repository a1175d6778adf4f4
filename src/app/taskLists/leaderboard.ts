import type { TaskLists } from '#/app/taskLists/order'
import { achievementSagas } from '#/leaderboard/achievements/tasks'

export const leaderboardTaskLists = {
  achievements: achievementSagas,
} satisfies TaskLists
