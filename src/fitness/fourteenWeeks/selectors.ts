import { createSelector } from 'reselect'
import type { RootState } from '#/core/store/state'
import { boundWeek, PLAN_WEEKS } from '#/fitness/fourteenWeeks/plan'
import { hasWeeks } from '#/fitness/plans/records'
import { selectFitnessPlans } from '#/fitness/plans/selectors'

const selectPlanState = (state: RootState) => state.fourteenWeekWorkoutStore

export const selectWorkoutWeeksCompleted = (state: RootState) =>
  selectPlanState(state).workoutWeeksCompleted
export const selectCompletedWorkouts = (state: RootState) =>
  selectPlanState(state).completedWorkouts
export const selectExercisesCompleted = (state: RootState) =>
  selectPlanState(state).exercisesComplete
export const selectWorkoutWeekExpiration = (state: RootState) =>
  selectPlanState(state).workoutWeekExpiration
export const selectBeginnerWorkoutPdf = (state: RootState) =>
  selectPlanState(state).beginnerWorkoutPdf
export const selectCurrentWorkoutWeek = (state: RootState) =>
  boundWeek(selectPlanState(state).currentWorkoutWeek)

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
