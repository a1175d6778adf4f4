import { requestType } from '#/core/requests/requestType'
import type { WorkoutCard, WorkoutCardSubcategory } from '#/fitness/plans/records'
import type { DeviceProgress } from '#/training/records'

type Progress = DeviceProgress['bmtWorkoutProgress']
type Exercise = { exerciseSlug: string; subcategorySlug: string }

export const bmtWorkoutActions = {
  SET_CURRENT_BMT_WORKOUT: requestType<
    { subcategory: WorkoutCardSubcategory },
    { currentBmtWorkout: WorkoutCard & { isComplete: boolean }; bmtWorkoutProgress: Progress }
  >('SET_CURRENT_BMT_WORKOUT'),
  START_NEW_BMT_WORKOUT_CARD: requestType<{
    subcategory: WorkoutCardSubcategory
    exerciseSlug: string
  }>('START_NEW_BMT_WORKOUT_CARD'),
  SAVE_BMT_WORKOUT_PROGRESS: requestType<Exercise, Progress>('SAVE_BMT_WORKOUT_PROGRESS'),
  REMOVE_BMT_WORKOUT_PROGRESS: requestType<Exercise>('REMOVE_BMT_WORKOUT_PROGRESS'),
  /** Takes the slug of a subcategory. */
  CLEAR_WORKOUT_CARD_SUBCATEGORY_PROGRESS: requestType<{ slug: string }>(
    'CLEAR_WORKOUT_CARD_SUBCATEGORY_PROGRESS',
  ),
  COMPLETE_WORKOUT_CARD: requestType<undefined, { isComplete: true }>('COMPLETE_WORKOUT_CARD'),
  UPDATE_WORKOUT_CARD_ACHIEVEMENTS: requestType('UPDATE_WORKOUT_CARD_ACHIEVEMENTS'),
}
