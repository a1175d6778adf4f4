import { Record, type RecordOf } from 'immutable'
import { createSelector } from 'reselect'
import { requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'
import {
  selectFitnessPlans,
  type WorkoutCard,
  type WorkoutCardSubcategory,
} from '#/fitness/plans/slice'
import { awaitingTrainingActions } from '#/training/requests'

/** The card in progress. Empty before the first one. */
export type CurrentWorkoutCard = Partial<Omit<WorkoutCard, 'workoutCardSubcategories'>> & {
  isComplete?: boolean
}

/** The slugs of the exercises of the current card that are done, by the slug of their subcategory. */
export type BmtWorkoutProgress = { readonly [slug: string]: readonly string[] }

export interface CardCompletion {
  slug: string
  /** ISO text. */
  timeStamp: string
}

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
  COMPLETE_WORKOUT_CARD: requestType('COMPLETE_WORKOUT_CARD'),
  /** Counts a completed card. Takes the latest completions, its own last. */
  UPDATE_WORKOUT_CARD_ACHIEVEMENTS: requestType<
    { completions: readonly CardCompletion[] },
    { doneAt?: string }
  >('UPDATE_WORKOUT_CARD_ACHIEVEMENTS'),
}

/** A copy of what the device keeps. */
interface BmtWorkoutFields {
  currentBmtWorkout: CurrentWorkoutCard
  bmtWorkoutProgress: BmtWorkoutProgress
}

type BmtWorkoutState = RecordOf<BmtWorkoutFields>

declare module '#/core/store/state' {
  interface RootState {
    bmtWorkoutStore: BmtWorkoutState
  }
}

const BmtWorkoutState = Record<BmtWorkoutFields>({
  currentBmtWorkout: {},
  bmtWorkoutProgress: {},
})

export const bmtWorkoutStore = slice(BmtWorkoutState(), (on) => {
  on(awaitingTrainingActions.INITIALIZE_STATE, (state, saved) =>
    state.merge({
      currentBmtWorkout: saved.currentBMTWorkout ?? state.currentBmtWorkout,
      bmtWorkoutProgress: saved.bmtWorkoutProgress ?? state.bmtWorkoutProgress,
    }),
  )
  on(bmtWorkoutActions.SET_CURRENT_BMT_WORKOUT, (state, current) => state.merge(current))
  on(bmtWorkoutActions.SAVE_BMT_WORKOUT_PROGRESS, (state, progress) =>
    state.set('bmtWorkoutProgress', progress),
  )
})

const NONE: readonly WorkoutCardSubcategory[] = []

export const selectCurrentBmtWorkout = (state: RootState) => state.bmtWorkoutStore.currentBmtWorkout
export const selectBmtWorkoutProgress = (state: RootState) =>
  state.bmtWorkoutStore.bmtWorkoutProgress

/** The cards of the first plan with cards. */
export const selectWorkoutCards = createSelector(
  selectFitnessPlans,
  (plans) => plans.find(({ workoutCards }) => workoutCards?.length)?.workoutCards,
)

export const createWorkoutCardSubcategoryByCardSlugSelector =
  (cardSlug: string | undefined) => (state: RootState) =>
    selectWorkoutCards(state)?.find(({ slug }) => slug === cardSlug)?.workoutCardSubcategories ??
    NONE

type CountBySlug = { [slug: string]: number }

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

export const createTotalExercisesByCardSlugSelector = (cardSlug = '') =>
  createSelector(selectTotalExercisesCounts, (counts) => sum(Object.values(counts[cardSlug] ?? {})))

/** How many exercises the current card has. */
export const selectTotalExercises = (state: RootState) =>
  createTotalExercisesByCardSlugSelector(selectCurrentBmtWorkout(state).slug)(state)

export const selectTotalExercisesComplete = createSelector(selectBmtWorkoutProgress, (progress) =>
  sum(Object.values(progress).map(({ length }) => length)),
)

export const createCardExercisesCompleteBySubcategorySlugSelector =
  (subcategorySlug: string) => (state: RootState) =>
    selectBmtWorkoutProgress(state)[subcategorySlug]

type Exercises = Pick<WorkoutCardSubcategory, 'slug' | 'workoutCardExercises'>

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
