import { Record, type RecordOf } from 'immutable'
import { authActions } from '#/core/auth/actions'
import { slice } from '#/core/store/slice'
import { keepIfEqual } from '#/core/utils/keepIfEqual'
import { fourteenWeekActions as actions, type PlanState } from '#/fitness/fourteenWeeks/requests'
import { type CompletedWorkout, progressOf } from '#/training/records'
import { awaitingTrainingActions } from '#/training/requests'

interface FourteenWeekWorkoutFields {
  /** By number, in the order in which they were done. */
  workoutWeeksCompleted: number[]
  completedWorkouts: CompletedWorkout[]
  /** When the running week ends, as ISO text. */
  workoutWeekExpiration: string | null
  /** Null until a plan was read. */
  currentWorkoutWeek: number | null
  /** How many activities of the running workout are done. */
  exercisesComplete: number | null
  /** When this phone last completed a workout, as ISO text. */
  lastWorkoutDoneAt: string | null
  beginnerWorkoutPdf: { pdf?: { url: string } | null } | null
}

export type FourteenWeekWorkoutState = RecordOf<FourteenWeekWorkoutFields>

declare module '#/core/store/state' {
  interface RootState {
    fourteenWeekWorkoutStore: FourteenWeekWorkoutState
  }
}

export const FourteenWeekWorkoutState = Record<FourteenWeekWorkoutFields>({
  workoutWeeksCompleted: [],
  completedWorkouts: [],
  workoutWeekExpiration: null,
  currentWorkoutWeek: null,
  exercisesComplete: null,
  lastWorkoutDoneAt: null,
  beginnerWorkoutPdf: null,
})

const take = (state: FourteenWeekWorkoutState, plan: PlanState) =>
  state.merge({
    workoutWeeksCompleted: keepIfEqual(
      state.workoutWeeksCompleted,
      plan.workoutWeeksCompleted ?? [],
    ),
    completedWorkouts: keepIfEqual(state.completedWorkouts, plan.completedWorkoutData ?? []),
    workoutWeekExpiration: plan.workoutWeekExpiration ?? null,
    currentWorkoutWeek: plan.currentWorkoutWeek ?? 1,
    exercisesComplete: plan.exercisesComplete ?? 0,
  })

export const fourteenWeekWorkoutStore = slice(FourteenWeekWorkoutState(), (on) => {
  // Until the member's plan is read, a guest's would be taken for it.
  for (const signIn of [
    authActions.LOGIN_LOCAL,
    authActions.LOGIN_WITH_BIOMETRICS,
    authActions.CREATE_ACCOUNT,
  ])
    on(signIn, () => FourteenWeekWorkoutState())
  // After a failed read the payload has no plan: keep the current one.
  on(awaitingTrainingActions.INITIALIZE_STATE, (state, saved) =>
    saved.workoutWeeksCompleted ? take(state, saved) : state,
  )
  on.action(awaitingTrainingActions.RECORD_READ, (state, { record }) =>
    take(state, progressOf(record)),
  )
  on(actions.SAVE_TRAINING_SCHEDULE, (state, { isComplete, doneAt, ...plan }) => {
    const next = take(state, plan)
    return isComplete && doneAt ? next.set('lastWorkoutDoneAt', doneAt) : next
  })
  on(actions.COMPLETE_WORKOUT_WEEK, take)
  on(actions.CLOSE_WORKOUT_WEEK, take)
  // The backend may still count the activities of the week before.
  on(actions.CHANGE_WORKOUT_WEEK, (state, plan) => take(state, { ...plan, exercisesComplete: 0 }))
  on(actions.GET_BEGINNER_WORKOUT_PDF, (state, pdf) => state.set('beginnerWorkoutPdf', pdf))
})
