import type { Career } from '#/careers/records'
import { actionType, requestType } from '#/core/requests/requestType'
import { shareActions } from '#/core/sharing/requests'
import type {
  LeaderboardMember,
  LeaderboardTask,
  League,
  TaskUpdateResult,
  Team,
} from '#/leaderboard/records'

interface Boards {
  team?: Team | null
  teamMembers?: readonly LeaderboardMember[]
  league?: League | null
  leagueMembers?: readonly LeaderboardMember[]
}
interface Tasks {
  daily?: readonly LeaderboardTask[]
  weekly?: readonly LeaderboardTask[]
}
/** Undefined when nobody is signed in. */
export type UpdatedTasks = { tasks: readonly TaskUpdateResult[] } | undefined

/** A week of basic training or a module of officer training. */
interface Numbered {
  order: number
  title: string
}

/** `week` is the `leagueWeek` in which the boards were fetched. */
type CurrentBoards = Boards & { week: string }

export const leaderboardActions = {
  FETCH_CURRENT_LEADERBOARDS: requestType<undefined, CurrentBoards | undefined>(
    'FETCH_CURRENT_LEADERBOARDS',
  ),
  GET_PREVIOUS_LEADERBOARD: requestType<undefined, Boards & { hasViewed?: boolean }>(
    'GET_PREVIOUS_LEADERBOARD',
  ),
  GET_RECRUITER_TEAM_LEADERBOARD: requestType<undefined, CurrentBoards>(
    'GET_TEAM_LEADERBOARD_BY_RECRUITER',
  ),
  GET_PREVIOUS_RECRUITER_TEAM_LEADERBOARD: requestType<undefined, Boards>(
    'GET_PREVIOUS_TEAM_LEADERBOARD_BY_RECRUITER',
  ),
  FETCH_LEADERBOARD_TASKS: requestType<undefined, Tasks | undefined>('FETCH_LEADERBOARD_TASKS'),
  GET_PREVIOUS_TASKS: requestType<undefined, Tasks>('GET_PREVIOUS_TASKS'),
  MARK_LEADERBOARD_RESULT_AS_VIEWED: requestType('MARK_LEADERBOARD_RESULT_AS_VIEWED'),
  SHOW_LEADERBOARD_RESULTS_MODAL: requestType('SHOW_LEADERBOARD_RESULTS_MODAL'),

  // Sent by the features whose use completes tasks.
  UPDATE_PARTICULAR_FAQ: requestType<{ slug: string }, UpdatedTasks>('UPDATE_PARTICULAR_FAQ'),
  HANDLE_SPECIFIC_QUIZ: requestType<{ slug: string; displayName: string }, UpdatedTasks>(
    'HANDLE_SPECIFIC_QUIZ',
  ),
  HANDLE_BMT_WEEK_VIEW: requestType<Numbered, UpdatedTasks>('HANDLE_BMT_WEEK_VIEW'),
  HANDLE_OTS_MODULE_VIEW: requestType<Numbered, UpdatedTasks>('HANDLE_OTS_MODULE_VIEW'),
  BRENNICK_POI_PAGE_VIEW: requestType<undefined, UpdatedTasks>('BRENNICK_POI_PAGE_VIEW'),
  SHARE_BMT_PHOTO: requestType<undefined, UpdatedTasks>(shareActions.SHARE_BMT_PHOTO),
  HANDLE_GAME_PLAYED: requestType<undefined, UpdatedTasks>('HANDLE_GAME_PLAYED'),

  // Run on requests and successes of other features.
  UPDATE_X_CAREERS: requestType<{ career: Career }, UpdatedTasks>('UPDATE_X_CAREERS'),
  UPDATE_PARTICULAR_CAREER: requestType<{ career: Career }, UpdatedTasks>(
    'UPDATE_PARTICULAR_CAREER',
  ),
  UPDATE_DAILY_WORKOUT: requestType<undefined, UpdatedTasks>('UPDATE_DAILY_WORKOUT'),
  UPDATE_QUEUE_CARDS: requestType<undefined, UpdatedTasks>('UPDATE_QUEUE_CARDS'),
  UPDATE_QUIZ: requestType<undefined, UpdatedTasks>('UPDATE_QUIZ'),
}

/** Loads the tasks of this week, or those of the last one. */
export const tasksRequest = (isPrevious: boolean) =>
  isPrevious ? leaderboardActions.GET_PREVIOUS_TASKS : leaderboardActions.FETCH_LEADERBOARD_TASKS

/** Dispatched after each event that may have completed tasks; the boards are then fetched again. */
export const HANDLE_UPDATE_TASK_SUCCESS = actionType<{
  payload: { tasks: readonly TaskUpdateResult[] }
}>('HANDLE_UPDATE_TASK_SUCCESS')
