import type { WorkoutCard } from '#/fitness/plans/records'

/** The card in progress. Empty before the first one. */
export type CurrentWorkoutCard = Partial<Omit<WorkoutCard, 'workoutCardSubcategories'>> & {
  isComplete?: boolean
}

/** The slugs of the exercises of the current card that are done, by the slug of their subcategory. */
export type BmtWorkoutProgress = Readonly<Record<string, readonly string[]>>

export interface CardCompletion {
  slug: string
  /** ISO text. */
  timeStamp: string
}
