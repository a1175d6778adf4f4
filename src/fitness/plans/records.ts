/*
 * Gives the types of a fitness plan and its parts, mostly taken from what the content operations
 * return, so a change there shows up here as a type error. `hasWeeks` tells the two kinds of plan
 * apart.
 */
import type {
  fitnessEvent,
  fitnessPlan,
  workoutCardExercise,
  workoutCardSubcategory,
} from '#/core/cms/operations/fitness'

export type FitnessEvent = ReturnType<typeof fitnessEvent>
export type WorkoutCardExercise = ReturnType<typeof workoutCardExercise>
export type WorkoutCardSubcategory = ReturnType<typeof workoutCardSubcategory>

/** A plan as the content service sends it, without the activities and routines. */
export type PlanOutline = ReturnType<typeof fitnessPlan>

interface FitnessWeek {
  title: string
  fitnessEvents: readonly FitnessEvent[]
}

export type WorkoutCard = NonNullable<PlanOutline['workoutCards']>[number] & {
  workoutCardSubcategories: readonly WorkoutCardSubcategory[]
}

/** Has either weeks or cards. */
export interface FitnessPlan extends Omit<PlanOutline, 'fitnessWeeks' | 'workoutCards'> {
  fitnessWeeks?: readonly FitnessWeek[]
  workoutCards?: readonly WorkoutCard[]
}

/**
 * An empty list of weeks counts as none, so a plan with `[]` and some cards is a plan of cards.
 */
export const hasWeeks = (plan: PlanOutline | FitnessPlan) => Boolean(plan.fitnessWeeks?.length)
