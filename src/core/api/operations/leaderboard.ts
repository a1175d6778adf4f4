import { get, post, put } from '#/core/api/backend'
import { list, listOf, nullable, number, record, recordOf, text } from '#/core/http/schemas'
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

export const leaderboard = {
  getCurrentLeaderboards: (userId: string) => get(record, encoded`/leaderboard/user/${userId}`),
  /** `leagueStart` is the day on which the week began, as text. */
  getPreviousLeaderboard: (userId: string, leagueStart: string) =>
    get(record, encoded`/leaderboard/user/${userId}`, { leagueStart }),
  getLeaderboardTasks: (userId: string) => get(record, encoded`/leaderboard/user/${userId}/tasks`),
  getPreviousLeaderboardTasks: (userId: string, leagueStart: string) =>
    get(record, encoded`/leaderboard/user/${userId}/tasks/previous`, { leagueStart }),
  updateLeaderboardTask: (userId: string, taskId: string, body: { data?: unknown }) =>
    put(record, encoded`/leaderboard/user/${userId}/tasks/${taskId}`, body),
  getTeamLeaderboardByRecruiter: (recruiterId: string, leagueStart?: string) =>
    get(list, encoded`/leaderboard/recruiter/${recruiterId}/team`, { leagueStart }),

  /** Without a user id, the signed-in user's. */
  getAchievements: (userId?: string) => get(listOf(userAchievement), '/achievements', { userId }),
  getUserAchievement: (achievementId: string) =>
    get(userAchievement, encoded`/achievements/${achievementId}`),
  createAchievements: (created: readonly object[]) =>
    post(listOf(userAchievement), '/achievements', created),
  updateAchievement: (achievementId: string, achievementData: unknown) =>
    put(userAchievement, encoded`/achievements/${achievementId}`, { achievementData }),
}
