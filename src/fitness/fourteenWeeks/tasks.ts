import { call, put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { authUserIdSelector } from '#/core/auth/selectors'
import { CmsService } from '#/core/cms/CmsService'
import { NOTIFICATION_TYPES, notificationAction } from '#/core/common/actions'
import { getFormById } from '#/core/forms/registry'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { createMutex } from '#/core/requests/mutex'
import { everyRequest, latestRequest } from '#/core/requests/register'
import type { RequestType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { changeDevicePlan } from '#/fitness/fourteenWeeks/devicePlan'
import {
  changeWeek,
  closeWeek,
  completeWeek,
  type SavedPlan,
  saveStep,
} from '#/fitness/fourteenWeeks/plan'
import {
  fourteenWeekActions as actions,
  EXERCISE_REPS_FORM,
  type PlanState,
} from '#/fitness/fourteenWeeks/requests'
import { selectExercisesCompleted } from '#/fitness/fourteenWeeks/selectors'
import { loadProgressOnce } from '#/training/loadProgressOnce'

/** Changes run one after another: a late response to a step would reopen a week that was closed meanwhile. */
const oneAtATime = createMutex()

/** A member's plan is kept by the backend, a guest's on the device. */
function* changePlan(
  change: object,
  onDevice: (plan: SavedPlan) => SavedPlan,
): SagaGenerator<PlanState> {
  const id = yield* select(authUserIdSelector)
  if (!id) return yield* call(changeDevicePlan, onDevice)
  return (yield* ApiService.updateUserTraining(id, change)).data.data
}

const saveTrainingSchedule = new AsyncSaga(
  actions.SAVE_TRAINING_SCHEDULE,
  function* ({ params }): SagaGenerator {
    // Read before waiting for other changes: the page that holds the form may close meanwhile.
    const form = getFormById<{ reps?: number }>(EXERCISE_REPS_FORM)
    const reps = form?.getState().values.reps || 0
    yield* oneAtATime(function* (): SagaGenerator {
      yield* loadProgressOnce()
      const exerciseNumber = params.exerciseNumber ?? (yield* select(selectExercisesCompleted)) ?? 0
      const step = { ...params, exerciseNumber, reps }
      const plan = yield* changePlan(step, (held) => saveStep(held, step))
      yield* put(saveTrainingSchedule.success({ ...plan, isComplete: params.isComplete }))
    })
  },
).catch(function* (error): SagaGenerator {
  if (!(yield* select(authUserIdSelector))) throw error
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
    onDevice,
    toast,
    error,
  }: {
    body: (params: P) => object
    onDevice: (plan: SavedPlan, params: P) => SavedPlan
    toast: Omit<Parameters<typeof notificationAction>[0], 'id'>
    error: string
  },
) {
  const task = new AsyncSaga<P, PlanState>(type, ({ params }) =>
    oneAtATime(function* (): SagaGenerator {
      yield* loadProgressOnce()
      const plan = yield* changePlan(body(params), (held) => onDevice(held, params))
      yield* put(task.success(plan))
      yield* put(notificationAction(toast))
    }),
  ).catchWith(error)
  return task
}

const completeWorkoutWeek = changeOfWeek(actions.COMPLETE_WORKOUT_WEEK, {
  body: ({ newWeek }) => ({ newWeek }),
  onDevice: (plan, { newWeek }) => completeWeek(plan, newWeek),
  toast: {
    type: NOTIFICATION_TYPES.POSITIVE,
    title: 'Week Completed',
    description: 'Week Successfully Completed',
  },
  error: 'Error closing workout week',
})

const closeWorkoutWeek = changeOfWeek(actions.CLOSE_WORKOUT_WEEK, {
  body: ({ weekNumber }) => ({ week: weekNumber, closeWorkoutWeek: true }),
  onDevice: (plan, { weekNumber }) => closeWeek(plan, weekNumber),
  toast: {
    type: NOTIFICATION_TYPES.WARNING,
    title: 'Week Closed',
    description: 'Current workout week has expired.',
  },
  error: 'Error closing workout week',
})

const changeWorkoutWeek = changeOfWeek(actions.CHANGE_WORKOUT_WEEK, {
  body: ({ week }) => ({ week, changeWorkoutWeek: true }),
  onDevice: (plan, { week }) => changeWeek(plan, week),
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
