import { all, put, select, takeEvery } from 'typed-redux-saga'
import type { Career } from '#/careers/records'
import { careersActions } from '#/careers/requests'
import { ApiService } from '#/core/api/ApiService'
import { selectSessionUserId } from '#/core/auth/selectors'
import { isSameDate } from '#/core/dates/dates'
import { target as modalTarget } from '#/core/navigation/requests'
import { MODAL_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest, everySuccess, runInBackground } from '#/core/requests/register'
import { noLoadingOverlay, type RequestAction, type RequestMeta } from '#/core/requests/request'
import { action, type RequestType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { now } from '#/core/time'
import { bmtWorkoutActions } from '#/fitness/bmtWorkout/slice'
import { fourteenWeekActions } from '#/fitness/fourteenWeeks/requests'
import { achievementActions, achievementNames } from '#/leaderboard/achievements/slice'
import { filterUpdatedTasks, type TaskTarget } from '#/leaderboard/completion/matching'
import { openRewardModal } from '#/leaderboard/modals'
import {
  type LeaderboardTask,
  leaderboardTaskTypes as T,
  type TaskUpdateResult,
} from '#/leaderboard/records'
import {
  leaderboardActions as A,
  HANDLE_UPDATE_TASK_SUCCESS,
  type UpdatedTasks,
} from '#/leaderboard/requests'
import { selectHasWeekEnded, selectTasks } from '#/leaderboard/selectors'
import { leagueStart } from '#/leaderboard/weeks'
import { awaitingTrainingActions } from '#/training/requests'

/** The user is busy with another feature, and has not started these requests by hand. */
const unnoticed: RequestMeta = { ...noLoadingOverlay, quietOffline: true }

/** Counts an event toward the open tasks of a type, and announces those that it completes. */
function countToward<P>(
  request: RequestType<P, UpdatedTasks>,
  type: string,
  targetOf: (params: P) => TaskTarget = () => undefined,
  { failure = 'Error updating leaderboard task', meta = unnoticed } = {},
) {
  const saga = new AsyncSaga(
    request,
    function* ({ params }): SagaGenerator {
      const userId = yield* select(selectSessionUserId)
      if (!userId) {
        yield* put(saga.success())
        return
      }
      const target = targetOf(params)
      const week = leagueStart()
      const open = (yield* heldTasks()).filter((task) =>
        filterUpdatedTasks(task, type, target, week),
      )
      const body = target ? { data: target } : {}
      const answers = yield* all(
        open.map(({ taskId }) => ApiService.updateLeaderboardTask(userId, taskId, body)),
      )
      const tasks = answers.map(({ data }) => data.data)
      yield* put(saga.success({ tasks }))
      yield* put(action(HANDLE_UPDATE_TASK_SUCCESS, { payload: { tasks } }))
      for (const result of tasks) yield* handleCompletedTask(result)
    },
    meta,
  ).catchWith(failure)
  return saga
}

/** This week's tasks, which are fetched first when none are held, or those of a week that has ended. */
function* heldTasks(): SagaGenerator<readonly LeaderboardTask[]> {
  const held = yield* select(selectTasks)
  if (held.length && !(yield* select(selectHasWeekEnded))) return held
  yield* runAsyncSaga(A.FETCH_LEADERBOARD_TASKS, undefined, unnoticed)
  return yield* select(selectTasks)
}

function* handleCompletedTask({ daily, weekly }: TaskUpdateResult): SagaGenerator {
  for (const task of [weekly, daily]) {
    if (!task?.completionDate) continue
    const { description, value: pointValue } = task
    const params = { title: "you've earned points!", description, pointValue }
    yield* put(openRewardModal(modalTarget(MODAL_ROUTES.LEADERBOARD_MODAL, params)))
  }
}

/** Orders count from 1, the slugs of weeks and modules from 0. */
const numbered = ({ order, title }: { order: number; title: string }) => ({
  slug: order - 1,
  name: title,
})
const ofSeveral = { failure: 'Error updating leaderboard tasks' }
/** The page of a career waits until it has been counted. */
const withOverlay = { meta: { quietOffline: true } }

const handleParticularFaq = countToward(A.UPDATE_PARTICULAR_FAQ, T.PARTICULAR_FAQ, ({ slug }) => ({
  slug,
}))
const handleBMTWeekView = countToward(A.HANDLE_BMT_WEEK_VIEW, T.BMT_WEEK_VIEW, numbered)
const handleOTSModuleView = countToward(A.HANDLE_OTS_MODULE_VIEW, T.OTS_PAGE_VIEW, numbered)
const handleSpecificQuiz = countToward(
  A.HANDLE_SPECIFIC_QUIZ,
  T.TAKE_X_QUIZ,
  ({ slug, displayName }) => ({ slug, name: displayName }),
)
const handleBrennickPageView = countToward(A.BRENNICK_POI_PAGE_VIEW, T.EXPLORE_BRENNICK)
const handleShareBMTPhoto = countToward(A.SHARE_BMT_PHOTO, T.SHARE_BMT_PHOTO, undefined, ofSeveral)
const handleGamePlayed = countToward(A.HANDLE_GAME_PLAYED, T.PLAY_GAME, undefined, ofSeveral)
const handleXCareers = countToward(
  A.UPDATE_X_CAREERS,
  T.X_CAREERS,
  ({ career }) => career.slug,
  withOverlay,
)
const handleParticularCareer = countToward(
  A.UPDATE_PARTICULAR_CAREER,
  T.PARTICULAR_CAREER,
  ({ career }) => career.slug,
  withOverlay,
)
const handleDailyWorkout = countToward(A.UPDATE_DAILY_WORKOUT, T.DAILY_WORKOUT)
const handleFlashCards = countToward(A.UPDATE_QUEUE_CARDS, T.QUEUE_CARDS)
const handleQuiz = countToward(A.UPDATE_QUIZ, T.QUIZZES)

/** Tasks belong to a day: what the offline queue sends on a later one counts toward none. */
function* countIfToday(task: typeof handleDailyWorkout, doneAt?: string): SagaGenerator {
  if (isSameDate(doneAt, now())) yield* runInBackground(task)()
}

export function* taskCompletionSagas(): SagaGenerator {
  yield* everyRequest(
    handleParticularFaq,
    handleBMTWeekView,
    handleOTSModuleView,
    handleSpecificQuiz,
    handleBrennickPageView,
    handleShareBMTPhoto,
    handleGamePlayed,
  )
  for (const { saga, REQUEST } of [handleXCareers, handleParticularCareer])
    yield* takeEvery(
      careersActions.UPDATE_CAREER_ACHIEVEMENTS,
      // Leaves out the request's `run`, which ends with the achievements and not with this saga.
      (viewed: RequestAction<{ career: Career }>) =>
        saga({ ...viewed, type: REQUEST, run: undefined }),
    )
  yield* everySuccess(
    awaitingTrainingActions.COMPLETE_FLASH_CARDS,
    runInBackground(handleFlashCards),
  )
  yield* everySuccess(achievementActions.CHECK_USER_ACHIEVEMENTS, function* ({ payload }) {
    const { checkedAchievements, doneAt } = payload
    const isQuiz = checkedAchievements.some(({ name }) => name === achievementNames.STAR_STUDENT)
    if (isQuiz) yield* countIfToday(handleQuiz, doneAt)
  })
  yield* everySuccess(fourteenWeekActions.SAVE_TRAINING_SCHEDULE, function* ({ payload }) {
    if (payload.isComplete) yield* countIfToday(handleDailyWorkout, payload.doneAt)
  })
  yield* everySuccess(bmtWorkoutActions.UPDATE_WORKOUT_CARD_ACHIEVEMENTS, ({ payload }) =>
    countIfToday(handleDailyWorkout, payload.doneAt),
  )
}
