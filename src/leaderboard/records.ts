import type { ApiService } from '#/core/api/ApiService'
import type { ApiResponse } from '#/core/api/backend'
import type { leaderboardMember, leaderboardTask } from '#/core/api/operations/leaderboard'

type Answer<Call> = Call extends (...args: never[]) => ApiResponse<infer Data> ? Data : never

type Leaderboards = Answer<typeof ApiService.getCurrentLeaderboards>
export type League = NonNullable<Leaderboards['league']>
export type Team = NonNullable<Leaderboards['team']>
export type LeaderboardMember = ReturnType<typeof leaderboardMember>
export type LeaderboardTask = ReturnType<typeof leaderboardTask>
export type TaskUpdateResult = Answer<typeof ApiService.updateLeaderboardTask>

/** Lowest first: a member who moves to a later one has ranked up. */
export const leagueTiers: readonly string[] = ['bronze', 'silver', 'gold', 'platinum', 'diamond']

export const leaderboardTaskTypes = {
  X_CAREERS: 'xCareers',
  PARTICULAR_CAREER: 'particularCareer',
  DAILY_WORKOUT: 'dailyworkout',
  QUIZZES: 'quizzes',
  QUEUE_CARDS: 'queueCards',
  PARTICULAR_FAQ: 'particularFAQ',
  OTS_PAGE_VIEW: 'moduleXOTS',
  BMT_WEEK_VIEW: 'weekXBmt',
  EXPLORE_BRENNICK: 'exploreBrennick',
  SHARE_BMT_PHOTO: 'sharePhoto',
  PLAY_GAME: 'playGame',
  TAKE_X_QUIZ: 'takeXQuiz',
} as const

/** Tasks of these types belong to one day. */
export const DAILY_TASK_TYPES: readonly string[] = [leaderboardTaskTypes.DAILY_WORKOUT]
