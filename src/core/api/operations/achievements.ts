/*
 * Builds the backend calls for leaderboards and achievements, pairing a path with the schema for
 * its response. Leaderboard responses are checked only as records or lists, so callers must test
 * the fields that they read, whereas achievements are checked field by field.
 */
import { get, post, put } from '#/core/api/backend'
import { all, list, listOf, record, recordOf, text } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'

/**
 * All three must be present as text.
 */
const achievement = recordOf(all(text, 'sort', 'achievementId', 'completionDate'))

export const achievements = {
  getCurrentLeaderboards: (userId: string) => get(record, encoded`/leaderboard/user/${userId}`),
  /** `leagueStart` is the day on which the week began, as text. */
  getPreviousLeaderboard: (userId: string, leagueStart: string) =>
    get(record, encoded`/leaderboard/user/${userId}`, { leagueStart }),
  getLeaderboardTasks: (userId: string) => get(record, encoded`/leaderboard/user/${userId}/tasks`),
  // The earlier week's tasks have a path of their own, while `getPreviousLeaderboard` shares the
  // current board's path and differs only by `leagueStart`.
  getPreviousLeaderboardTasks: (userId: string, leagueStart: string) =>
    get(record, encoded`/leaderboard/user/${userId}/tasks/previous`, { leagueStart }),
  updateLeaderboardTask: (userId: string, taskId: string, body: { data?: unknown }) =>
    put(record, encoded`/leaderboard/user/${userId}/tasks/${taskId}`, body),
  getTeamLeaderboardByRecruiter: (recruiterId: string, leagueStart?: string) =>
    get(list, encoded`/leaderboard/recruiter/${recruiterId}/team`, { leagueStart }),

  /** Without a user id those of whoever is signed in. */
  getAchievements: (userId?: string) => get(listOf(achievement), '/achievements', { userId }),
  getUserAchievement: (achievementId: string) =>
    get(achievement, encoded`/achievements/${achievementId}`),
  createAchievements: (created: readonly object[]) =>
    post(listOf(achievement), '/achievements', created),
  // The data is wrapped under `achievementData`, whereas `createAchievements` sends its array as
  // the bare body.
  updateAchievement: (achievementId: string, achievementData: unknown) =>
    put(achievement, encoded`/achievements/${achievementId}`, { achievementData }),
}
