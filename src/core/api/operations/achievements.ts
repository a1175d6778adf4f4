import { get, post, put } from '#/core/api/backend'
import { list, record } from '#/core/http/shapes'
import { encoded } from '#/core/http/url'

export const achievements = {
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

  /** Without a user id those of whoever is signed in. */
  getAchievements: (userId?: string) => get(list, '/achievements', { userId }),
  getUserAchievement: (achievementId: string) =>
    get(record, encoded`/achievements/${achievementId}`),
  createAchievements: (created: readonly object[]) => post(list, '/achievements', created),
  updateAchievement: (achievementId: string, achievementData: unknown) =>
    put(record, encoded`/achievements/${achievementId}`, { achievementData }),
}
