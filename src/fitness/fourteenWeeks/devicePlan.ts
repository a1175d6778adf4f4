import { deviceRecord } from '#/core/device/deviceRecord'
import type { SavedPlan } from '#/fitness/fourteenWeeks/plan'
import { NO_PROGRESS } from '#/training/records'

/** Where a guest's plan is kept, in the order in which its parts are written. */
const records = {
  completedWorkoutData: deviceRecord<SavedPlan['completedWorkoutData']>(
    'LOCAL_WORKOUTS_COMPLETED',
    NO_PROGRESS.completedWorkoutData,
  ),
  workoutWeekExpiration: deviceRecord<SavedPlan['workoutWeekExpiration']>(
    'LOCAL_WORKOUT_WEEK_EXPIRATION',
    NO_PROGRESS.workoutWeekExpiration,
  ),
  workoutWeeksCompleted: deviceRecord<SavedPlan['workoutWeeksCompleted']>(
    'LOCAL_WORKOUT_WEEKS_COMPLETED',
    NO_PROGRESS.workoutWeeksCompleted,
  ),
  exercisesComplete: deviceRecord<SavedPlan['exercisesComplete']>(
    'LOCAL_EXERCISES_COMPLETED',
    NO_PROGRESS.exercisesComplete,
  ),
  currentWorkoutWeek: deviceRecord<SavedPlan['currentWorkoutWeek']>(
    'LOCAL_CURRENT_WORKOUT_WEEK',
    NO_PROGRESS.currentWorkoutWeek,
  ),
}

/** Nothing is written when a part of the plan can't be read. */
export async function changeDevicePlan(update: (plan: SavedPlan) => SavedPlan) {
  const next = update({
    completedWorkoutData: await records.completedWorkoutData.read(),
    workoutWeekExpiration: await records.workoutWeekExpiration.read(),
    workoutWeeksCompleted: await records.workoutWeeksCompleted.read(),
    exercisesComplete: await records.exercisesComplete.read(),
    currentWorkoutWeek: await records.currentWorkoutWeek.read(),
  })
  await records.completedWorkoutData.change(() => next.completedWorkoutData)
  await records.workoutWeekExpiration.change(() => next.workoutWeekExpiration)
  await records.workoutWeeksCompleted.change(() => next.workoutWeeksCompleted)
  await records.exercisesComplete.change(() => next.exercisesComplete)
  await records.currentWorkoutWeek.change(() => next.currentWorkoutWeek)
  return next
}
