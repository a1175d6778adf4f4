import { addToNow, dateEndOf, getDateIsoString, isDateBefore } from '#/core/dates/dates'
import { now } from '#/core/time'
import type { PlanState } from '#/fitness/fourteenWeeks/requests'
import type { CompletedWorkout } from '#/training/records'

export const PLAN_WEEKS = 14
/** The number of workouts that completes a week. */
export const WORKOUTS_A_WEEK = 3

export type SavedPlan = Required<PlanState>

/** The running week, also when none has begun, or the last one is over. */
export const boundWeek = (week: number | null | undefined) => Math.min(week || 1, PLAN_WEEKS)

/** A workout counts for its week until that week is completed. */
export const isOpen =
  (week: number) =>
  ({ weekNumber, weekCompletedDate }: CompletedWorkout) =>
    weekNumber === week && !weekCompletedDate

/** The end of the sixth day after today. */
const newWeekEnd = () => getDateIsoString(dateEndOf(addToNow(6, 'days'), 'day'))

// How a guest's plan changes. The backend does the same for members.

export function saveStep(
  plan: SavedPlan,
  step: { weekNumber: number; exerciseNumber: number; isComplete?: boolean; reps: number },
): SavedPlan {
  const { weekNumber, reps } = step
  const end = plan.workoutWeekExpiration
  const hasExpired = end !== null && isDateBefore(end, now())
  return {
    ...plan,
    completedWorkoutData: step.isComplete
      ? [...plan.completedWorkoutData, { weekNumber, reps }]
      : plan.completedWorkoutData,
    exercisesComplete: step.exerciseNumber,
    workoutWeekExpiration: hasExpired ? null : (end ?? newWeekEnd()),
    currentWorkoutWeek: boundWeek(plan.currentWorkoutWeek),
  }
}

export function completeWeek(plan: SavedPlan, newWeek: number): SavedPlan {
  const finished = newWeek - 1
  const weekCompletedDate = getDateIsoString()
  return {
    completedWorkoutData: plan.completedWorkoutData.map((workout) =>
      isOpen(finished)(workout) ? { ...workout, weekCompletedDate } : workout,
    ),
    exercisesComplete: 0,
    workoutWeeksCompleted: [...new Set([...plan.workoutWeeksCompleted, finished])],
    workoutWeekExpiration: newWeekEnd(),
    currentWorkoutWeek: newWeek,
  }
}

/** The week begins again without its workouts. */
export const closeWeek = (plan: SavedPlan, week: number): SavedPlan => ({
  ...plan,
  completedWorkoutData: plan.completedWorkoutData.filter((workout) => !isOpen(week)(workout)),
  exercisesComplete: 0,
  workoutWeekExpiration: null,
  currentWorkoutWeek: week,
})

/** The workouts of the running week move along. */
export function changeWeek(plan: SavedPlan, week: number): SavedPlan {
  const isRunning = isOpen(boundWeek(plan.currentWorkoutWeek))
  return {
    ...plan,
    completedWorkoutData: plan.completedWorkoutData.map((workout) =>
      isRunning(workout) ? { weekNumber: week, reps: workout.reps } : workout,
    ),
    exercisesComplete: 0,
    workoutWeekExpiration: newWeekEnd(),
    currentWorkoutWeek: week,
  }
}
