/*
 * Reads the workout cards and the user's progress from the state and derives counts and open
 * positions from them. Cards come from the fitness plans, while the current card and the ticks
 * come from the workout slice, and slugs link the two. Functions that begin with create take their
 * arguments first and return a selector for the state.
 */
import { createSelector } from 'reselect'
import type { RootState } from '#/core/store/state'
import type { WorkoutCardSubcategory } from '#/fitness/plans/records'
import { selectFitnessPlans } from '#/fitness/plans/selectors'

/**
 * One shared array, so that an unknown card gives the same reference each time and useSelector
 * sees no change.
 */
const NONE: readonly WorkoutCardSubcategory[] = []

export const selectCurrentBmtWorkout = (state: RootState) => state.bmtWorkoutStore.currentBmtWorkout
export const selectBmtWorkoutProgress = (state: RootState) =>
  state.bmtWorkoutStore.bmtWorkoutProgress

/** The cards of the first plan that has any. */
export const selectWorkoutCards = createSelector(
  selectFitnessPlans,
  (plans) => plans.find(({ workoutCards }) => workoutCards?.length)?.workoutCards,
)

export const createWorkoutCardSubcategoryByCardSlugSelector =
  (cardSlug: string | undefined) => (state: RootState) =>
    selectWorkoutCards(state)?.find(({ slug }) => slug === cardSlug)?.workoutCardSubcategories ??
    NONE

type CountBySlug = Record<string, number>

/** How many exercises there are, by the slugs of the card and of the subcategory. */
export const selectTotalExercisesCounts = createSelector(selectWorkoutCards, (cards = []) =>
  Object.fromEntries(
    cards.map(({ slug, workoutCardSubcategories }): [string, CountBySlug] => [
      slug,
      Object.fromEntries(
        workoutCardSubcategories.map((each) => [each.slug, each.workoutCardExercises.length]),
      ),
    ]),
  ),
)

const sum = (numbers: readonly number[]) => numbers.reduce((total, each) => total + each, 0)

/**
 * Adds up the card's subcategories, so two with 3 exercises each give 6. A card without counts
 * gives 0.
 */
export const createTotalExercisesByCardSlugSelector = (cardSlug = '') =>
  createSelector(selectTotalExercisesCounts, (counts) => sum(Object.values(counts[cardSlug] ?? {})))

/** How many exercises the current card has. */
export const selectTotalExercises = (state: RootState) =>
  createTotalExercisesByCardSlugSelector(selectCurrentBmtWorkout(state).slug)(state)

/**
 * No filter by card is needed, because the progress holds the ticks of the current card only.
 */
export const selectTotalExercisesComplete = createSelector(selectBmtWorkoutProgress, (progress) =>
  sum(Object.values(progress).map(({ length }) => length)),
)

/**
 * Gives undefined until the subcategory has an entry, so callers need a fallback.
 */
export const createCardExercisesCompleteBySubcategorySlugSelector =
  (subcategorySlug: string) => (state: RootState) =>
    selectBmtWorkoutProgress(state)[subcategorySlug]

type Exercises = Pick<WorkoutCardSubcategory, 'slug' | 'workoutCardExercises'>

/**
 * Lists the indexes of the exercises not yet ticked, in the order of the routine and not of the
 * ticks. With a, b, c and only b ticked, the result is 0 and 2, so the smallest open index is 0
 * and the largest is 2.
 */
const openPositions = (state: RootState, { slug, workoutCardExercises }: Exercises) => {
  const done = selectBmtWorkoutProgress(state)[slug] ?? []
  return workoutCardExercises.flatMap((each, index) => (done.includes(each.slug) ? [] : [index]))
}

/** Counted from 0; beyond every position when all exercises are done. */
export const createSmallestNonCompletedIndexBySubcategorySelector =
  (subcategory: Exercises) => (state: RootState) =>
    openPositions(state, subcategory)[0] ?? Number.POSITIVE_INFINITY

/** Counted from 0; below every position when all exercises are done. */
export const createLargestNonCompletedIndexBySubcategorySelector =
  (subcategory: Exercises) => (state: RootState) =>
    openPositions(state, subcategory).at(-1) ?? Number.NEGATIVE_INFINITY
