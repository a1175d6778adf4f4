import { all, call, fork, put, select, take, takeEvery } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { authActions } from '#/core/auth/actions'
import { selectSessionUserId } from '#/core/auth/selectors'
import { dateEndOf, getDateIsoString, isDateAfter } from '#/core/dates/dates'
import { deviceRecord } from '#/core/device/deviceRecord'
import { flag, recordOf, text } from '#/core/http/schemas'
import { target } from '#/core/navigation/requests'
import { MODAL_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest, everySuccess, runInBackground } from '#/core/requests/register'
import { noLoadingOverlay } from '#/core/requests/request'
import { successType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { now } from '#/core/time'
import { openRewardModal } from '#/leaderboard/modals'
import { leagueTiers } from '#/leaderboard/records'
import { HANDLE_UPDATE_TASK_SUCCESS, leaderboardActions } from '#/leaderboard/requests'
import { selectHasViewed, selectLeague, selectPreviousWeekLeague } from '#/leaderboard/selectors'
import { leagueStart, leagueWeek } from '#/leaderboard/weeks'
import { isATPSelector, isRecruiterSelector } from '#/profile/selectors'

const { FETCH_CURRENT_LEADERBOARDS } = leaderboardActions

export const getCurrentLeaderboards = new AsyncSaga(
  FETCH_CURRENT_LEADERBOARDS,
  function* (): SagaGenerator {
    const userId = yield* select(selectSessionUserId)
    if (!userId) {
      yield* put(getCurrentLeaderboards.success())
      return
    }
    const week = leagueWeek()
    const { data } = (yield* ApiService.getCurrentLeaderboards(userId)).data
    const { team, league, teamLeaderboard, leagueLeaderboard } = data
    const teamMembers = teamLeaderboard.data
    const leagueMembers = leagueLeaderboard.data
    // Read after the response: parallel fetches would otherwise all announce the same change.
    const before = yield* select(selectLeague)
    yield* put(getCurrentLeaderboards.success({ week, team, teamMembers, league, leagueMembers }))

    const [from, to] = [before, league].map((held) => leagueTiers.indexOf(held?.tier ?? ''))
    if (from === undefined || to === undefined || from < 0 || to < 0 || from === to) return
    yield* handleLeagueRankChange(from < to, league?.tier ?? '')
  },
  noLoadingOverlay,
).catchWith('Error getting leaderboards')

function* handleLeagueRankChange(rankedUp: boolean, tier: string): SagaGenerator {
  const title = rankedUp ? "you've ranked up" : "you've lost rank"
  const description = `You are now in the ${tier.charAt(0).toUpperCase()}${tier.slice(1)} League`
  yield* put(openRewardModal(target(MODAL_ROUTES.LEADERBOARD_MODAL, { title, description })))
}

const getRecruiterTeamLeaderboard = new AsyncSaga(
  leaderboardActions.GET_RECRUITER_TEAM_LEADERBOARD,
  function* (): SagaGenerator {
    const week = leagueWeek()
    const teamMembers = yield* getRecruits(0)
    if (teamMembers) yield* put(getRecruiterTeamLeaderboard.success({ week, teamMembers }))
  },
).catchWith('Error getting team leaderboard')

const getPreviousRecruiterTeamLeaderboard = new AsyncSaga(
  leaderboardActions.GET_PREVIOUS_RECRUITER_TEAM_LEADERBOARD,
  function* (): SagaGenerator {
    const teamMembers = yield* getRecruits(1)
    if (teamMembers) yield* put(getPreviousRecruiterTeamLeaderboard.success({ teamMembers }))
  },
).catchWith('Error getting previous team leaderboard')

/** The recruits of the signed-in recruiter; null for anybody else. */
function* getRecruits(weeksAgo: number) {
  const userId = yield* select(selectSessionUserId)
  if (!userId || !(yield* select(isRecruiterSelector))) return null
  return (yield* ApiService.getTeamLeaderboardByRecruiter(userId, leagueStart(weeksAgo))).data.data
}

const getTasks = new AsyncSaga(
  leaderboardActions.FETCH_LEADERBOARD_TASKS,
  function* (): SagaGenerator {
    const userId = yield* select(selectSessionUserId)
    const tasks = userId ? (yield* ApiService.getLeaderboardTasks(userId)).data.data : undefined
    yield* put(getTasks.success(tasks))
  },
  noLoadingOverlay,
).catchWith('Error getting tasks')

const getPreviousTasks = new AsyncSaga(
  leaderboardActions.GET_PREVIOUS_TASKS,
  function* (): SagaGenerator {
    const userId = yield* select(selectSessionUserId)
    if (!userId) return
    const { data } = yield* ApiService.getPreviousLeaderboardTasks(userId, leagueStart(1))
    yield* put(getPreviousTasks.success(data.data))
  },
  noLoadingOverlay,
).catchWith('Error getting previous tasks')

const LOCAL_LEADERBOARD_RESULTS_VIEWED = 'LOCAL_LEADERBOARD_RESULTS_VIEWED'

/** Whether a user has seen last week's results, and until when that counts. */
const viewedRecord = (userId: string) =>
  deviceRecord(
    `${userId}_${LOCAL_LEADERBOARD_RESULTS_VIEWED}`,
    {},
    recordOf({}, { hasViewed: flag, expirationDate: text }),
  )

export const getPreviousLeaderboard = new AsyncSaga(
  leaderboardActions.GET_PREVIOUS_LEADERBOARD,
  function* (): SagaGenerator {
    const userId = yield* select(selectSessionUserId)
    if (!userId || !(yield* select(isATPSelector))) {
      yield* put(getPreviousLeaderboard.success({}))
      return
    }
    const { data } = (yield* ApiService.getPreviousLeaderboard(userId, leagueStart(1))).data
    const { team, league, teamLeaderboard, leagueLeaderboard } = data
    if (!team && !league) {
      yield* put(getPreviousLeaderboard.success({}))
      return
    }
    const viewed = yield* call(viewedRecord(userId).read)
    const hasViewed = Boolean(viewed.hasViewed) && !isDateAfter(now(), viewed.expirationDate)
    const teamMembers = teamLeaderboard.data
    const leagueMembers = leagueLeaderboard.data
    yield* put(
      getPreviousLeaderboard.success({ team, teamMembers, league, leagueMembers, hasViewed }),
    )
  },
  noLoadingOverlay,
).catchWith('Unable to retrieve previous leaderboard')

const markLeaderboardResultsAsViewed = new AsyncSaga(
  leaderboardActions.MARK_LEADERBOARD_RESULT_AS_VIEWED,
  function* (): SagaGenerator {
    const userId = yield* select(selectSessionUserId)
    if (!userId) return
    const expirationDate = getDateIsoString(dateEndOf(now(), 'week'))
    yield* call(viewedRecord(userId).change, () => ({ hasViewed: true, expirationDate }))
    yield* put(markLeaderboardResultsAsViewed.success())
  },
  noLoadingOverlay,
)

const showLeaderboardResultsModal = new AsyncSaga(
  leaderboardActions.SHOW_LEADERBOARD_RESULTS_MODAL,
  function* (): SagaGenerator {
    const userId = yield* select(selectSessionUserId)
    const isCompeting =
      userId && (yield* select(isATPSelector)) && (yield* select(selectPreviousWeekLeague))
    if (isCompeting && !(yield* select(selectHasViewed)))
      yield* put(openRewardModal(target(MODAL_ROUTES.LEADERBOARD_MODAL, { isPrevious: true })))
    yield* put(showLeaderboardResultsModal.success())
  },
)

/** Opens last week's results once per run of the app, when both they and the home page have loaded. */
function* loginComplete(): SagaGenerator {
  yield* all([
    take(successType(leaderboardActions.GET_PREVIOUS_LEADERBOARD)),
    take(authActions.HOMEPAGE_LOADED),
  ])
  yield* runAsyncSaga(
    leaderboardActions.SHOW_LEADERBOARD_RESULTS_MODAL,
    undefined,
    noLoadingOverlay,
  )
}

export function* leaderboardSagas(): SagaGenerator {
  yield* everyRequest(
    getCurrentLeaderboards,
    getPreviousLeaderboard,
    getRecruiterTeamLeaderboard,
    getPreviousRecruiterTeamLeaderboard,
    getTasks,
    getPreviousTasks,
    markLeaderboardResultsAsViewed,
    showLeaderboardResultsModal,
  )
  yield* takeEvery(HANDLE_UPDATE_TASK_SUCCESS, runInBackground(getCurrentLeaderboards))
  yield* everySuccess(FETCH_CURRENT_LEADERBOARDS, runInBackground(getPreviousLeaderboard))
  yield* fork(loginComplete)
}
