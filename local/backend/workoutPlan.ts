/*
 * Works out what a workout plan looks like after a request body is applied, without touching the
 * plan it was given. One body format serves four changes: recording an exercise, starting a new
 * week, closing a week and moving to another week. The fields present decide which one applies,
 * and the first match wins.
 */
import { fields, flag, number, optional } from '../server/check.ts'

/** A workout counts for its week until that week is completed. */
interface Workout {
  weekNumber: number
  reps: number
  weekCompletedDate?: string
}

export interface WorkoutPlan {
  completedWorkoutData: Workout[]
  exercisesComplete: number
  workoutWeeksCompleted: number[]
  workoutWeekExpiration: string | null
  currentWorkoutWeek: number
}

const week = number(1, 15)

const planChange = fields({
  weekNumber: optional(week),
  reps: optional(number(0, 99)),
  exerciseNumber: optional(number(0, 99)),
  isComplete: optional(flag),
  newWeek: optional(number(2, 15)),
  week: optional(week),
  closeWorkoutWeek: optional(flag),
  changeWorkoutWeek: optional(flag),
})

/** The end of the sixth day after today. */
function weekEnd(): string {
  // Counted in the server's local time and returned in UTC. setDate rolls over month ends: on 28
  // January, day 34 becomes 3 February.
  const end = new Date()
  end.setDate(end.getDate() + 6)
  end.setHours(23, 59, 59, 999)
  return end.toISOString()
}

/** The plan as a change leaves it; nothing for bodies that change other things. */
export function changedPlan(held: Partial<WorkoutPlan>, body: unknown): WorkoutPlan | undefined {
  const change = planChange(body, 'The body')
  // A plan that was never saved, or only in part, starts from these defaults.
  const plan: WorkoutPlan = {
    completedWorkoutData: held.completedWorkoutData ?? [],
    exercisesComplete: held.exercisesComplete ?? 0,
    workoutWeeksCompleted: held.workoutWeeksCompleted ?? [],
    workoutWeekExpiration: held.workoutWeekExpiration ?? null,
    currentWorkoutWeek: held.currentWorkoutWeek ?? 1,
  }
  const { weekNumber, exerciseNumber, newWeek } = change
  // Progress is stored with every exercise, but a workout is added only when isComplete is set.
  // The expiry is set by the first exercise and then kept, so later ones do not prolong the week.
  if (weekNumber !== undefined && exerciseNumber !== undefined) {
    const workout = { weekNumber, reps: change.reps ?? 0 }
    return {
      ...plan,
      completedWorkoutData: change.isComplete
        ? [...plan.completedWorkoutData, workout]
        : plan.completedWorkoutData,
      exercisesComplete: exerciseNumber,
      workoutWeekExpiration: plan.workoutWeekExpiration ?? weekEnd(),
      currentWorkoutWeek: weekNumber,
    }
  }
  if (newWeek !== undefined) {
    // newWeek is at least 2, so this is at least 1: newWeek 4 finishes week 3. In the map below
    // the workout is spread last, so a completion date it already has wins over today's, and the
    // Set keeps a repeated request from listing the week twice.
    const finished = newWeek - 1
    const weekCompletedDate = new Date().toISOString()
    return {
      completedWorkoutData: plan.completedWorkoutData.map((workout) =>
        workout.weekNumber === finished ? { weekCompletedDate, ...workout } : workout,
      ),
      exercisesComplete: 0,
      workoutWeeksCompleted: [...new Set([...plan.workoutWeeksCompleted, finished])],
      workoutWeekExpiration: weekEnd(),
      currentWorkoutWeek: newWeek,
    }
  }
  if (change.week === undefined) return undefined
  const isOpen = (of: number) => (workout: Workout) =>
    workout.weekNumber === of && !workout.weekCompletedDate
  const started = { ...plan, exercisesComplete: 0, currentWorkoutWeek: change.week }
  // Closing drops the unfinished week's workouts and clears the expiry, so the next exercise
  // starts a new one. Workouts with a completion date stay.
  if (change.closeWorkoutWeek) {
    const isDropped = isOpen(change.week)
    return {
      ...started,
      completedWorkoutData: plan.completedWorkoutData.filter((workout) => !isDropped(workout)),
      workoutWeekExpiration: null,
    }
  }
  if (!change.changeWorkoutWeek) return undefined
  // Uses the week held before the change: moving from week 3 to 5 renumbers the open workouts of
  // week 3 to 5.
  const isMoved = isOpen(plan.currentWorkoutWeek)
  const weekNow = change.week
  return {
    ...started,
    completedWorkoutData: plan.completedWorkoutData.map((workout) =>
      isMoved(workout) ? { ...workout, weekNumber: weekNow } : workout,
    ),
    workoutWeekExpiration: weekEnd(),
  }
}
