import { createSelector } from 'reselect'
import { createIsLoadingSelector } from '#/core/common/selectors'
import type { RootState } from '#/core/store/state'
import type { LeaderboardMember, LeaderboardTask } from '#/leaderboard/records'
import { leaderboardActions } from '#/leaderboard/requests'
import { leagueWeek } from '#/leaderboard/weeks'
import type { User } from '#/profile/records'
import { loggedInUserSelector } from '#/profile/selectors'

export const selectTasks = (state: RootState) => state.leaderboard.tasks
export const selectWeeklyTasks = (state: RootState) => state.leaderboard.weekly
export const selectDailyTasks = (state: RootState) => state.leaderboard.daily
export const selectLeague = (state: RootState) => state.leaderboard.league
export const selectTeamMembers = (state: RootState) => state.leaderboard.teamMembers
export const selectLeagueMembers = (state: RootState) => state.leaderboard.leagueMembers
export const selectPreviousWeekLeague = (state: RootState) => state.leaderboard.previousWeekLeague
export const selectPreviousWeekLeagueMembers = (state: RootState) =>
  state.leaderboard.previousWeekLeagueMembers
export const selectPreviousWeekTeamMembers = (state: RootState) =>
  state.leaderboard.previousWeekTeamMembers
export const selectHasViewed = (state: RootState) => state.leaderboard.hasViewed
export const selectPreviousAllTasks = (state: RootState) => state.leaderboard.previousTasks
/** Whether a board was fetched, which may be empty. */
export const selectHasBoards = ({ leaderboardWeek }: RootState) => leaderboardWeek !== null
/** Whether the held boards and tasks are stale: from an earlier league week. */
export const selectHasWeekEnded = ({ leaderboardWeek }: RootState) =>
  leaderboardWeek !== null && leaderboardWeek !== leagueWeek()

const selectIsGettingCurrentLeaderboards = createIsLoadingSelector(
  leaderboardActions.FETCH_CURRENT_LEADERBOARDS,
)
const selectIsGettingRecruiterTeamLeaderboard = createIsLoadingSelector(
  leaderboardActions.GET_RECRUITER_TEAM_LEADERBOARD,
)
const selectIsGettingPreviousRecruiterTeamLeaderboard = createIsLoadingSelector(
  leaderboardActions.GET_PREVIOUS_RECRUITER_TEAM_LEADERBOARD,
)
/** Whether a league or a team is being fetched. Leaves out last week's boards of a member. */
export const selectIsGettingLeagueOrTeam = (state: RootState) =>
  selectIsGettingCurrentLeaderboards(state) ||
  selectIsGettingRecruiterTeamLeaderboard(state) ||
  selectIsGettingPreviousRecruiterTeamLeaderboard(state)

const countTasks = (tasks: readonly LeaderboardTask[]) => ({
  completed: tasks.filter(({ completionDate }) => completionDate).length,
  total: tasks.length,
})
export const selectTaskTabCounts = createSelector(selectTasks, countTasks)
export const selectPreviousTaskTabCounts = createSelector(selectPreviousAllTasks, countTasks)

/** The user's position on a board: -1 when not on it, undefined without a user or a board. */
const findLeagueMemberCombiner = (user: User | null, members: readonly LeaderboardMember[]) =>
  user && members.length ? members.findIndex(({ id }) => id === user.id) : undefined

export const selectLeagueIndex = createSelector(
  loggedInUserSelector,
  selectLeagueMembers,
  findLeagueMemberCombiner,
)
export const selectPreviousLeagueIndex = createSelector(
  loggedInUserSelector,
  selectPreviousWeekLeagueMembers,
  findLeagueMemberCombiner,
)
