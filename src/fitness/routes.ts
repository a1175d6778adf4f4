import type { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type {
  FitnessEvent,
  FitnessPlan,
  WorkoutCardExercise,
  WorkoutCardSubcategory,
} from '#/fitness/plans/slice'
import type { FitnessProgram, FitnessRoutine, Id } from '#/fitness/programs/slice'

/** A position in a workout card. */
interface CardPosition {
  subcategory: WorkoutCardSubcategory
  /** From 1 to 7. */
  selectedWeek: number
  /** Counted from 1. */
  currentExerciseNum?: number
}

/** An activity of the 14-week plan, or an exercise of a workout card. */
interface TimedExercise {
  exercise: FitnessEvent | WorkoutCardExercise
  selectedWeek: number
  /** Counted from 0 for activities and from 1 for exercises. */
  currentExerciseNum: number
  /** The subcategory of the exercise; activities have none. */
  subcategory?: WorkoutCardSubcategory
  /** The workout that ends with this activity is saved. */
  isWorkoutSaved?: boolean
}

declare module '#/core/navigation/params' {
  interface RouteParams {
    [NAV_ROUTES.BMT_WORKOUT_PAGE]: Pick<
      FitnessPlan,
      'title' | 'description' | 'image' | 'difficulty'
    >
    [NAV_ROUTES.BMT_WORKOUT_ROUTINE_SELECTION_PAGE]: {
      slug: string
      name: string
      image?: { url: string } | null
    }
    [NAV_ROUTES.EXERCISE_LIST_PAGE]: Partial<CardPosition> | undefined
    [NAV_ROUTES.EXERCISE_PAGE]: CardPosition
    [MODAL_ROUTES.FINISH_BMT_WORKOUT_EXERCISE_MODAL]: CardPosition & {
      /** The whole card is done. */
      finishWorkout?: boolean
    }

    [NAV_ROUTES.WORKOUT_PAGE]: { selectedWeek: number; currentExerciseNum: number }
    [NAV_ROUTES.TRAINING_SCHEDULE_TIMER_PAGE]: TimedExercise | undefined
    [MODAL_ROUTES.ATP_EXERCISE_COMPLETE]: {
      exerciseType?: string | null
      weekNumber: number
      /** Counted from 0. */
      currentExerciseNum: number
      hasAlreadySaved?: boolean
    }
    [MODAL_ROUTES.MOVE_WORKOUT_WEEK_MODAL]: { selectedWeek: number }

    [NAV_ROUTES.FITNESS_PROGRAM_PAGE]: { programId: Id; title: string }
    [NAV_ROUTES.FITNESS_ROUTINE_PAGE]: { program: FitnessProgram; routine: FitnessRoutine }
    [NAV_ROUTES.FITNESS_EXERCISE_PAGE]: { program: FitnessProgram; exerciseCompleted: number }
    [NAV_ROUTES.FITNESS_ROUTINE_COMPLETE_PAGE]: { program: FitnessProgram; routine: FitnessRoutine }

    [NAV_ROUTES.IFT_RECRUITER_PAGE]: { userId: string }
    [NAV_ROUTES.RECRUITER_WEIGHT_LOG_VIEW]: { userId: string }
  }
}
