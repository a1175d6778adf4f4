import { createSelector } from 'reselect'
import { selectClockOffset, selectSessionUserId } from '#/core/auth/selectors'
import { createUnsentSelector } from '#/core/offline/selectors'
import type { RootState } from '#/core/store/state'
import { now } from '#/core/time'
import {
  applyChange,
  boundWeek,
  PLAN_WEEKS,
  planChanges,
  type SavedPlan,
} from '#/fitness/fourteenWeeks/plan'
import { fourteenWeekActions, type PlanStep } from '#/fitness/fourteenWeeks/requests'
import { hasWeeks, selectFitnessPlans } from '#/fitness/plans/slice'

const selectPlanState = (state: RootState) => state.fourteenWeekWorkoutStore

/** The plan as the backend last answered with it, or as the device keeps it for a guest. */
export const selectSavedPlan = createSelector(selectPlanState, (state) => ({
  workoutWeeksCompleted: state.workoutWeeksCompleted,
  completedWorkoutData: state.completedWorkouts,
  workoutWeekExpiration: state.workoutWeekExpiration,
  currentWorkoutWeek: state.currentWorkoutWeek ?? 1,
  exercisesComplete: state.exercisesComplete ?? 0,
}))

/** Whether a member's plan is known, so that changes of it can wait for a network. */
export const selectIsMembersPlanKnown = (state: RootState) =>
  selectSessionUserId(state) !== null && selectPlanState(state).currentWorkoutWeek !== null

/** The saved plan with the member's changes that the backend has not answered yet. */
const selectPlan = createSelector(
  selectSavedPlan,
  createUnsentSelector(...planChanges),
  selectClockOffset,
  // Runs when the queue changes, so that a new week begins when the member began it.
  (saved, unsent, clockOffset) =>
    unsent.reduce<SavedPlan>(
      (plan, change) => applyChange(plan, change, now() + clockOffset),
      saved,
    ),
)

export const selectWorkoutWeeksCompleted = (state: RootState) =>
  selectPlan(state).workoutWeeksCompleted
export const selectCompletedWorkouts = (state: RootState) => selectPlan(state).completedWorkoutData
/** When this phone last completed a workout, as ISO text: one that is saved or waits for it, but none that was refused. */
export const selectLastWorkoutDoneAt = createSelector(
  (state: RootState) => selectPlanState(state).lastWorkoutDoneAt,
  createUnsentSelector(fourteenWeekActions.SAVE_TRAINING_SCHEDULE),
  (saved, unsent) =>
    unsent.map(({ params }) => params as PlanStep).findLast(({ isComplete }) => isComplete)
      ?.doneAt ??
    saved ??
    '',
)
export const selectExercisesCompleted = (state: RootState) =>
  selectPlan(state).exercisesComplete ?? 0
export const selectWorkoutWeekExpiration = (state: RootState) =>
  selectPlan(state).workoutWeekExpiration
export const selectCurrentWorkoutWeek = (state: RootState) =>
  boundWeek(selectPlan(state).currentWorkoutWeek)
export const selectBeginnerWorkoutPdf = (state: RootState) =>
  selectPlanState(state).beginnerWorkoutPdf

export const select14WeekFitnessPlan = createSelector(selectFitnessPlans, (plans) =>
  plans.find(hasWeeks),
)

export const select14WeekFitnessPlanLength = createSelector(
  select14WeekFitnessPlan,
  (plan) => plan?.fitnessWeeks?.length ?? PLAN_WEEKS,
)

/** The activities of a week, counted from 1. Later weeks than the plan has repeat its last one. */
export const create14WeekFitnessPlanExercisesByWeekSelector = (week: number) =>
  createSelector(
    select14WeekFitnessPlan,
    (plan) => (plan?.fitnessWeeks?.[week - 1] ?? plan?.fitnessWeeks?.at(-1))?.fitnessEvents,
  )
