import { Record, type RecordOf } from 'immutable'
import type { RequestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type {
  LeaderboardMember,
  LeaderboardTask,
  League,
  TaskUpdateResult,
  Team,
} from '#/leaderboard/records'
import { leaderboardActions, type UpdatedTasks } from '#/leaderboard/requests'

interface LeaderboardFields {
  /** This week's tasks, the daily ones first. */
  tasks: readonly LeaderboardTask[]
  daily: readonly LeaderboardTask[]
  weekly: readonly LeaderboardTask[]
  league: League | null
  team: Team | null
  leagueMembers: readonly LeaderboardMember[]
  /** The user's team, or the recruits of a recruiter. */
  teamMembers: readonly LeaderboardMember[]
  previousWeekLeague: League | null
  previousWeekTeam: Team | null
  previousWeekLeagueMembers: readonly LeaderboardMember[]
  previousWeekTeamMembers: readonly LeaderboardMember[]
  previousDaily: readonly LeaderboardTask[]
  previousWeekly: readonly LeaderboardTask[]
  previousTasks: readonly LeaderboardTask[]
  /** Whether the user has seen last week's results; null while unknown. */
  hasViewed: boolean | null
}

export type LeaderboardState = RecordOf<LeaderboardFields>

declare module '#/core/store/state' {
  interface RootState {
    leaderboard: LeaderboardState
    /** The `leagueWeek` in which the boards were fetched. */
    leaderboardWeek: string | null
  }
}

export const LeaderboardState = Record<LeaderboardFields>({
  tasks: [],
  daily: [],
  weekly: [],
  league: null,
  team: null,
  leagueMembers: [],
  teamMembers: [],
  previousWeekLeague: null,
  previousWeekTeam: null,
  previousWeekLeagueMembers: [],
  previousWeekTeamMembers: [],
  previousDaily: [],
  previousWeekly: [],
  previousTasks: [],
  hasViewed: null,
})

type Tasks = Pick<LeaderboardFields, 'daily' | 'weekly'>
const withAll = ({ daily, weekly }: Tasks) => ({ daily, weekly, tasks: [...daily, ...weekly] })

/** Replaces the held tasks by their updates. A task that is not held is not added. */
function handleMergeUpdateTaskResponse(
  { daily, weekly }: Tasks,
  updates: readonly TaskUpdateResult[],
) {
  const merge = (held: readonly LeaderboardTask[], list: keyof Tasks) =>
    held.map(
      (task) => updates.findLast((update) => update[list]?.taskId === task.taskId)?.[list] ?? task,
    )
  return withAll({ daily: merge(daily, 'daily'), weekly: merge(weekly, 'weekly') })
}

const {
  FETCH_CURRENT_LEADERBOARDS,
  GET_RECRUITER_TEAM_LEADERBOARD,
  GET_PREVIOUS_LEADERBOARD,
  GET_PREVIOUS_RECRUITER_TEAM_LEADERBOARD,
  FETCH_LEADERBOARD_TASKS,
  GET_PREVIOUS_TASKS,
  MARK_LEADERBOARD_RESULT_AS_VIEWED,
  SHOW_LEADERBOARD_RESULTS_MODAL: _,
  ...completions
} = leaderboardActions

export const leaderboard = slice(LeaderboardState(), (on) => {
  // What an answer lacks is cleared: a recruiter's team comes without a league.
  for (const type of [FETCH_CURRENT_LEADERBOARDS, GET_RECRUITER_TEAM_LEADERBOARD])
    on(type, (state, boards) => {
      if (!boards) return state
      const { team = null, league = null, teamMembers = [], leagueMembers = [] } = boards
      return state.merge({ team, league, teamMembers, leagueMembers })
    })

  on(FETCH_LEADERBOARD_TASKS, (state, tasks) =>
    tasks ? state.merge(withAll({ daily: [], weekly: [], ...tasks })) : state,
  )

  for (const type of Object.values<RequestType<unknown, UpdatedTasks>>(completions))
    on(type, (state, updated) =>
      updated?.tasks ? state.merge(handleMergeUpdateTaskResponse(state, updated.tasks)) : state,
    )

  for (const type of [GET_PREVIOUS_LEADERBOARD, GET_PREVIOUS_RECRUITER_TEAM_LEADERBOARD])
    on(type, (state, boards: { hasViewed?: boolean } & Partial<LeaderboardFields>) =>
      state.merge({
        previousWeekTeam: boards.team ?? null,
        previousWeekLeague: boards.league ?? null,
        previousWeekTeamMembers: boards.teamMembers ?? [],
        previousWeekLeagueMembers: boards.leagueMembers ?? [],
        hasViewed: boards.hasViewed ?? null,
      }),
    )

  on(MARK_LEADERBOARD_RESULT_AS_VIEWED, (state) => state.set('hasViewed', true))

  on(GET_PREVIOUS_TASKS, (state, tasks) => {
    const { daily, weekly, tasks: all } = withAll({ daily: [], weekly: [], ...tasks })
    return state.merge({ previousDaily: daily, previousWeekly: weekly, previousTasks: all })
  })
})

export const leaderboardWeek = slice<string | null>(null, (on) => {
  for (const type of [FETCH_CURRENT_LEADERBOARDS, GET_RECRUITER_TEAM_LEADERBOARD])
    on(type, (held, boards) => boards?.week ?? held)
})
