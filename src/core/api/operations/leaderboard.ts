import { get, post, put, withNewKey } from '#/core/api/backend'
import {
  all,
  listOf,
  nullable,
  number,
  record,
  recordOf,
  text,
  unchecked,
} from '#/core/http/schemas'
import { encoded } from '#/core/http/url'

/** How far a user is with an achievement. */
export const userAchievement = recordOf(
  { sort: text, progress: number },
  {
    /** The achievement's name. */
    achievementId: text,
    goal: number,
    /** Once it is earned. */
    completionDate: nullable(text),
  },
)

/** A row of a board, which lists its members by their points. */
export const leaderboardMember = recordOf(
  { id: text, value: number },
  all(text, 'firstName', 'lastName', 'squadronName', 'tier'),
)

const board = recordOf({ data: listOf(leaderboardMember) })

/** The boards of one week. Without a team or a league the user did not compete. */
const leaderboards = recordOf(
  { teamLeaderboard: board, leagueLeaderboard: board },
  { team: nullable(record), league: nullable(recordOf({ tier: text })) },
)

export const leaderboardTask = recordOf(
  {
    taskId: text,
    /** A daily task's day, as "yyyy-MM-dd". */
    id: text,
    type: text,
    /** A daily task's holds the Sunday of its week. */
    sort: text,
    ...all(number, 'value', 'goal', 'progress'),
  },
  {
    description: text,
    /** Once it is complete. */
    completionDate: nullable(text),
    /** Which things count; any, when absent. */
    data: nullable(record),
    /** What has counted already. */
    taskData: nullable(listOf(unchecked)),
  },
)

const tasks = recordOf({}, all(listOf(leaderboardTask), 'daily', 'weekly'))

/** The tasks that an update changed. */
const taskUpdate = recordOf({}, all(nullable(leaderboardTask), 'daily', 'weekly'))

export const leaderboard = {
  getCurrentLeaderboards: (userId: string) =>
    get(leaderboards, encoded`/leaderboard/user/${userId}`),
  /** `leagueStart` is the day on which the week began, as text. */
  getPreviousLeaderboard: (userId: string, leagueStart: string) =>
    get(leaderboards, encoded`/leaderboard/user/${userId}`, { leagueStart }),
  getLeaderboardTasks: (userId: string) => get(tasks, encoded`/leaderboard/user/${userId}/tasks`),
  getPreviousLeaderboardTasks: (userId: string, leagueStart: string) =>
    get(tasks, encoded`/leaderboard/user/${userId}/tasks/previous`, { leagueStart }),
  updateLeaderboardTask: (userId: string, taskId: string, body: { data?: unknown }) =>
    withNewKey(put(taskUpdate, encoded`/leaderboard/user/${userId}/tasks/${taskId}`, body)),
  getTeamLeaderboardByRecruiter: (recruiterId: string, leagueStart: string) =>
    get(listOf(leaderboardMember), encoded`/leaderboard/recruiter/${recruiterId}/team`, {
      leagueStart,
    }),

  /** Without a user id, the signed-in user's. */
  getAchievements: (userId?: string) => get(listOf(userAchievement), '/achievements', { userId }),
  getUserAchievement: (achievementId: string) =>
    get(userAchievement, encoded`/achievements/${achievementId}`),
  createAchievements: (created: readonly object[]) =>
    post(listOf(userAchievement), '/achievements', created),
  updateAchievement: (achievementId: string, achievementData: unknown) =>
    put(userAchievement, encoded`/achievements/${achievementId}`, { achievementData }),
}
