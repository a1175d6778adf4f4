/*
 * Changes a guest's plan, whose five parts lie in separate records on the device. They are read
 * into one plan, `update` computes the next plan from it, and that is written back part by part
 * and returned. Calls must not overlap, or the later one would overwrite the earlier with a plan
 * that was read before it.
 */
import { deviceRecord } from '#/core/device/deviceRecord'
import type { SavedPlan } from '#/fitness/fourteenWeeks/plan'
import { NO_PROGRESS } from '#/training/records'

const recordOf = <K extends keyof SavedPlan>(part: K, key: string) =>
  deviceRecord<SavedPlan[K]>(key, NO_PROGRESS[part])

/** Where a guest's plan is kept, in the order in which its parts are written. */
const records = {
  completedWorkoutData: recordOf('completedWorkoutData', 'LOCAL_WORKOUTS_COMPLETED'),
  workoutWeekExpiration: recordOf('workoutWeekExpiration', 'LOCAL_WORKOUT_WEEK_EXPIRATION'),
  workoutWeeksCompleted: recordOf('workoutWeeksCompleted', 'LOCAL_WORKOUT_WEEKS_COMPLETED'),
  exercisesComplete: recordOf('exercisesComplete', 'LOCAL_EXERCISES_COMPLETED'),
  currentWorkoutWeek: recordOf('currentWorkoutWeek', 'LOCAL_CURRENT_WORKOUT_WEEK'),
}

/** Nothing is written when a part of the plan can't be read. */
export async function changeDevicePlan(update: (plan: SavedPlan) => SavedPlan) {
  // The reads are arguments, so they are over before `update` runs and before the first write.
  const next = update({
    completedWorkoutData: await records.completedWorkoutData.read(),
    workoutWeekExpiration: await records.workoutWeekExpiration.read(),
    workoutWeeksCompleted: await records.workoutWeeksCompleted.read(),
    exercisesComplete: await records.exercisesComplete.read(),
    currentWorkoutWeek: await records.currentWorkoutWeek.read(),
  })
  // The new values are already computed, so `change` ignores what is stored. A write that fails
  // keeps the later ones from being tried.
  await records.completedWorkoutData.change(() => next.completedWorkoutData)
  await records.workoutWeekExpiration.change(() => next.workoutWeekExpiration)
  await records.workoutWeeksCompleted.change(() => next.workoutWeeksCompleted)
  await records.exercisesComplete.change(() => next.exercisesComplete)
  await records.currentWorkoutWeek.change(() => next.currentWorkoutWeek)
  return next
}
