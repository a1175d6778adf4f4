import { requestType } from '#/core/requests/requestType'
import type { Training } from '#/training/records'

/** The state of the plan after a change. */
export type PlanState = Pick<
  Training,
  | 'completedWorkoutData'
  | 'exercisesComplete'
  | 'workoutWeeksCompleted'
  | 'workoutWeekExpiration'
  | 'currentWorkoutWeek'
>

export interface PlanStep {
  weekNumber: number
  /** How many activities of the running workout are done; without it, as many as before. */
  exerciseNumber?: number
  /** The workout is done. */
  isComplete?: boolean
  /** The number of sets that the user entered. */
  reps?: number
  /** When, as ISO text: the step may be sent days later. */
  doneAt?: string
}

export const fourteenWeekActions = {
  SAVE_TRAINING_SCHEDULE: requestType<
    PlanStep,
    PlanState & Pick<PlanStep, 'isComplete' | 'doneAt'>
  >('SAVE_TRAINING_SCHEDULE'),
  /** `isExpired` when the week's end completes it, and not the user. */
  COMPLETE_WORKOUT_WEEK: requestType<{ newWeek: number; isExpired?: boolean }, PlanState>(
    'COMPLETE_WORKOUT_WEEK',
  ),
  CLOSE_WORKOUT_WEEK: requestType<{ weekNumber: number }, PlanState>('CLOSE_WORKOUT_WEEK'),
  CHANGE_WORKOUT_WEEK: requestType<{ week: number }, PlanState>('CHANGE_WORKOUT_WEEK'),
  GET_BEGINNER_WORKOUT_PDF: requestType<undefined, { pdf?: { url: string } | null }>(
    'GET_BEGINNER_WORKOUT_PDF',
  ),
}
