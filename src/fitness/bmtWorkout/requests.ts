/*
 * Defines the requests through which the pages change the current card and its progress. Each
 * definition ties a type name to the parameters it takes and, where given, to the shape of its
 * result. Setting the current card yields the card and the progress together, because a switch of
 * cards affects both.
 */
import { requestType } from '#/core/requests/requestType'
import type { BmtWorkoutProgress, CurrentWorkoutCard } from '#/fitness/bmtWorkout/records'
import type { WorkoutCardSubcategory } from '#/fitness/plans/records'

/**
 * Both slugs are needed, since progress is kept by subcategory.
 */
type Exercise = { exerciseSlug: string; subcategorySlug: string }

export const bmtWorkoutActions = {
  /** Makes the subcategory's card the current one. */
  SET_CURRENT_BMT_WORKOUT: requestType<
    { subcategory: WorkoutCardSubcategory },
    { currentBmtWorkout: CurrentWorkoutCard; bmtWorkoutProgress: BmtWorkoutProgress }
  >('SET_CURRENT_BMT_WORKOUT'),
  START_NEW_BMT_WORKOUT_CARD: requestType<{
    subcategory: WorkoutCardSubcategory
    exerciseSlug: string
  }>('START_NEW_BMT_WORKOUT_CARD'),
  SAVE_BMT_WORKOUT_PROGRESS: requestType<Exercise, BmtWorkoutProgress>('SAVE_BMT_WORKOUT_PROGRESS'),
  REMOVE_BMT_WORKOUT_PROGRESS: requestType<Exercise>('REMOVE_BMT_WORKOUT_PROGRESS'),
  /** Takes the slug of a subcategory. */
  CLEAR_WORKOUT_CARD_SUBCATEGORY_PROGRESS: requestType<{ slug: string }>(
    'CLEAR_WORKOUT_CARD_SUBCATEGORY_PROGRESS',
  ),
  COMPLETE_WORKOUT_CARD: requestType<undefined, { isComplete: true }>('COMPLETE_WORKOUT_CARD'),
  UPDATE_WORKOUT_CARD_ACHIEVEMENTS: requestType('UPDATE_WORKOUT_CARD_ACHIEVEMENTS'),
}
