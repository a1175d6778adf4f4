import { addToDate, dateEndOf, getDateIsoString, isDateBefore } from '#/core/dates/dates'
import type { RequestAction } from '#/core/requests/request'
import {
  fourteenWeekActions as actions,
  type PlanState,
  type PlanStep,
} from '#/fitness/fourteenWeeks/requests'
import type { CompletedWorkout } from '#/training/records'

export const PLAN_WEEKS = 14
/** The number of workouts that completes a week. */
export const WORKOUTS_A_WEEK = 3

export type SavedPlan = Required<PlanState>

/** The running week: the first before any has begun, and the last after the plan is over. */
export const boundWeek = (week: number | null | undefined) => Math.min(week || 1, PLAN_WEEKS)

/** A workout counts for its week until that week is completed. */
export const isOpen =
  (week: number) =>
  ({ weekNumber, weekCompletedDate }: CompletedWorkout) =>
    weekNumber === week && !weekCompletedDate

/** The end of the sixth day after today. */
const newWeekEnd = (time: number) => getDateIsoString(dateEndOf(addToDate(time, 6, 'days'), 'day'))

// How a plan changes. The backend does the same with a member's. `time` is the service's: a device's clock that
// is days ahead would end a running week.

export function saveStep(plan: SavedPlan, step: PlanStep, time: number): SavedPlan {
  const { weekNumber, reps = 0 } = step
  const end = plan.workoutWeekExpiration
  const hasExpired = end !== null && isDateBefore(end, time)
  return {
    ...plan,
    completedWorkoutData: step.isComplete
      ? [...plan.completedWorkoutData, { weekNumber, reps }]
      : plan.completedWorkoutData,
    exercisesComplete: step.exerciseNumber ?? plan.exercisesComplete,
    workoutWeekExpiration: hasExpired ? null : (end ?? newWeekEnd(time)),
    currentWorkoutWeek: boundWeek(plan.currentWorkoutWeek),
  }
}

export function completeWeek(
  plan: SavedPlan,
  { newWeek }: { newWeek: number },
  time: number,
): SavedPlan {
  const finished = newWeek - 1
  const weekCompletedDate = getDateIsoString(time)
  return {
    completedWorkoutData: plan.completedWorkoutData.map((workout) =>
      isOpen(finished)(workout) ? { ...workout, weekCompletedDate } : workout,
    ),
    exercisesComplete: 0,
    workoutWeeksCompleted: [...new Set([...plan.workoutWeeksCompleted, finished])],
    workoutWeekExpiration: newWeekEnd(time),
    currentWorkoutWeek: newWeek,
  }
}

/** Restarts the week without its workouts. */
export const closeWeek = (plan: SavedPlan, { weekNumber }: { weekNumber: number }): SavedPlan => ({
  ...plan,
  completedWorkoutData: plan.completedWorkoutData.filter((workout) => !isOpen(weekNumber)(workout)),
  exercisesComplete: 0,
  workoutWeekExpiration: null,
  currentWorkoutWeek: weekNumber,
})

/** Changes the running week, and moves its workouts to the new one. */
export function changeWeek(plan: SavedPlan, { week }: { week: number }, time: number): SavedPlan {
  const isRunning = isOpen(boundWeek(plan.currentWorkoutWeek))
  return {
    ...plan,
    completedWorkoutData: plan.completedWorkoutData.map((workout) =>
      isRunning(workout) ? { weekNumber: week, reps: workout.reps } : workout,
    ),
    exercisesComplete: 0,
    workoutWeekExpiration: newWeekEnd(time),
    currentWorkoutWeek: week,
  }
}

const changes = new Map<string, (plan: SavedPlan, params: never, time: number) => SavedPlan>([
  [actions.SAVE_TRAINING_SCHEDULE, saveStep],
  [actions.COMPLETE_WORKOUT_WEEK, completeWeek],
  [actions.CLOSE_WORKOUT_WEEK, closeWeek],
  [actions.CHANGE_WORKOUT_WEEK, changeWeek],
])

/** The types of the requests that change the plan. */
export const planChanges = [...changes.keys()]

export const applyChange = (
  plan: SavedPlan,
  { type, params }: Pick<RequestAction, 'type' | 'params'>,
  time: number,
): SavedPlan => changes.get(type)?.(plan, params as never, time) ?? plan
