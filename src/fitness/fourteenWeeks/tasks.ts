import { call, put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { selectServiceTime, selectSessionUserId } from '#/core/auth/selectors'
import { CmsService } from '#/core/cms/CmsService'
import { NOTIFICATION_TYPES, notificationAction } from '#/core/common/actions'
import { isDateBefore } from '#/core/dates/dates'
import { AsyncSaga, renewExpiredToken } from '#/core/requests/AsyncSaga'
import { createMutex } from '#/core/requests/mutex'
import { everyRequest, latestRequest } from '#/core/requests/register'
import type { RequestAction } from '#/core/requests/request'
import type { RequestType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { changeDevicePlan } from '#/fitness/fourteenWeeks/devicePlan'
import { applyChange, boundWeek, type SavedPlan } from '#/fitness/fourteenWeeks/plan'
import { fourteenWeekActions as actions, type PlanState } from '#/fitness/fourteenWeeks/requests'
import { selectSavedPlan } from '#/fitness/fourteenWeeks/selectors'
import { reloadTraining } from '#/training/reloadTraining'

/**
 * Changes run one after another: a late response to a step would reopen a week that was closed meanwhile. A
 * member's known plan is ordered by its lane in the offline queue; this orders a guest's, and one that is
 * still to be read.
 */
const oneAtATime = createMutex()

/**
 * Runs a change upon the saved plan. One that is no longer due is dropped: another phone has gone on since
 * this one showed the plan, and the backend would go back to the earlier week. `isOver` is true when the end
 * of the running week has passed.
 */
const runInOrder = (
  isDue: (week: number, isOver: boolean) => boolean,
  change: (saved: SavedPlan) => SagaGenerator,
) =>
  oneAtATime(function* (): SagaGenerator {
    // A renewal corrects the clock offset, which is stale after the phone's clock was set: a running week would
    // count as over.
    yield* renewExpiredToken()
    yield* reloadTraining()
    const saved = yield* select(selectSavedPlan)
    const end = saved.workoutWeekExpiration
    const isOver = end !== null && isDateBefore(end, yield* select(selectServiceTime))
    if (isDue(boundWeek(saved.currentWorkoutWeek), isOver)) yield* change(saved)
  })

/** A member's plan is kept by the backend, a guest's on the device. */
function* changePlan(request: RequestAction, body: object): SagaGenerator<PlanState> {
  const id = yield* select(selectSessionUserId)
  const time = yield* select(selectServiceTime)
  if (!id) return yield* call(() => changeDevicePlan((plan) => applyChange(plan, request, time)))
  return (yield* ApiService.updateUserTraining(id, body)).data.data
}

const saveTrainingSchedule = new AsyncSaga(
  actions.SAVE_TRAINING_SCHEDULE,
  (request): SagaGenerator => {
    const { weekNumber, exerciseNumber, isComplete, reps = 0, doneAt } = request.params
    // A whole workout is never dropped: it counts for the week that is running.
    const isDue = (week: number) => isComplete || week === weekNumber
    return runInOrder(isDue, function* (saved): SagaGenerator {
      const plan = yield* changePlan(request, {
        weekNumber: boundWeek(saved.currentWorkoutWeek),
        exerciseNumber: exerciseNumber ?? saved.exercisesComplete,
        isComplete,
        reps,
      })
      yield* put(saveTrainingSchedule.success({ ...plan, isComplete, doneAt }))
    })
  },
).catch(function* (error): SagaGenerator {
  if (!(yield* select(selectSessionUserId))) throw error
  yield* put(
    notificationAction({
      id: 'trainingScheduleError',
      type: NOTIFICATION_TYPES.NEGATIVE,
      title: 'Failed to Save Training Schedule',
      description: 'Training Schedule not saved to user profile',
    }),
  )
})

function changeOfWeek<P>(
  type: RequestType<P, PlanState>,
  {
    body,
    isDue = () => true,
    toast,
    error,
  }: {
    body: (params: P) => object
    isDue?: (params: P, week: number, isOver: boolean) => boolean
    toast: Omit<Parameters<typeof notificationAction>[0], 'id'>
    error: string
  },
) {
  const task = new AsyncSaga<P, PlanState>(type, (request) => {
    const isDueNow = (week: number, isOver: boolean) => isDue(request.params, week, isOver)
    return runInOrder(isDueNow, function* (): SagaGenerator {
      const plan = yield* changePlan(request, body(request.params))
      yield* put(notificationAction(toast))
      yield* put(task.success(plan))
    })
  }).catchWith(error)
  return task
}

const completeWorkoutWeek = changeOfWeek(actions.COMPLETE_WORKOUT_WEEK, {
  body: ({ newWeek }) => ({ newWeek }),
  isDue: ({ newWeek, isExpired }, week, isOver) => week === newWeek - 1 && (isOver || !isExpired),
  toast: {
    type: NOTIFICATION_TYPES.POSITIVE,
    title: 'Week Completed',
    description: 'Week Successfully Completed',
  },
  error: 'Error closing workout week',
})

const closeWorkoutWeek = changeOfWeek(actions.CLOSE_WORKOUT_WEEK, {
  body: ({ weekNumber }) => ({ week: weekNumber, closeWorkoutWeek: true }),
  // Another phone may have closed the week already, and begun it anew.
  isDue: ({ weekNumber }, week, isOver) => isOver && week === weekNumber,
  toast: {
    type: NOTIFICATION_TYPES.WARNING,
    title: 'Week Closed',
    description: 'Current workout week has expired.',
  },
  error: 'Error closing workout week',
})

const changeWorkoutWeek = changeOfWeek(actions.CHANGE_WORKOUT_WEEK, {
  body: ({ week }) => ({ week, changeWorkoutWeek: true }),
  toast: {
    type: NOTIFICATION_TYPES.POSITIVE,
    title: 'Week Changed',
    description: 'Workout week has been changed.',
  },
  error: 'Error changing workout week',
})

const getBeginnerWorkoutPdf = new AsyncSaga(
  actions.GET_BEGINNER_WORKOUT_PDF,
  function* (): SagaGenerator {
    const { data } = (yield* CmsService.getBeginnerWorkoutPdf()).data
    if (data) yield* put(getBeginnerWorkoutPdf.success(data))
  },
).catch(function* (error): SagaGenerator {
  const cause = error instanceof Error ? error.message : String(error)
  yield* put(getBeginnerWorkoutPdf.error(`Error getting beginner workout PDF: ${cause}`, false))
})

export function* fourteenWeekWorkoutSagas(): SagaGenerator {
  yield* everyRequest(
    saveTrainingSchedule,
    completeWorkoutWeek,
    closeWorkoutWeek,
    changeWorkoutWeek,
  )
  yield* latestRequest(getBeginnerWorkoutPdf)
}
