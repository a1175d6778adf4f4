/*
 * Keeps the current workout card, its finished exercises and the latest completed cards in device
 * records, and copies the first two into the store. Each change is written to the device first and
 * then put as a success action, which the slice's reducers merge. The changes take turns through
 * one mutex. Starting a card runs the set and save sagas one after the other, and completing one
 * also requests an achievements update when a user is signed in.
 */
import { call, put, select } from 'typed-redux-saga'
import { selectSessionUserId } from '#/core/auth/selectors'
import { getDateIsoString } from '#/core/dates/dates'
import { deviceRecord } from '#/core/device/deviceRecord'
import { isRecord, listOf, mapOf, recordOf, text, texts } from '#/core/http/schemas'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { createMutex } from '#/core/requests/mutex'
import { everyRequest } from '#/core/requests/register'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import {
  bmtWorkoutActions as actions,
  type BmtWorkoutProgress,
  type CardCompletion,
  type CurrentWorkoutCard,
  selectCurrentBmtWorkout,
  selectWorkoutCards,
} from '#/fitness/bmtWorkout/slice'

const currentCard = deviceRecord<CurrentWorkoutCard>('LOCAL_CURRENT_BMT_WORKOUT', {}, (data) =>
  isRecord(data) ? data : {},
)
const progress = deviceRecord<BmtWorkoutProgress>('LOCAL_BMT_WORKOUT_PROGRESS', {}, mapOf(texts))
/** The latest completions, oldest first. */
const completions = deviceRecord<readonly CardCompletion[]>(
  'LOCAL_RECENT_BMT_WORKOUT_CARD_RESULTS',
  [],
  listOf(recordOf({ slug: text, timeStamp: text })),
)
const KEPT_COMPLETIONS = 3

/** The progress belongs to the current card, so both change together. */
const oneAtATime = createMutex()

/**
 * The card is looked up among the loaded plans by name. Only the rest of the card is saved,
 * without its subcategories, and isComplete goes back to false, so a finished card that is chosen
 * again can be completed again.
 */
const setCurrentBmtWorkout = new AsyncSaga(
  actions.SET_CURRENT_BMT_WORKOUT,
  ({ params: { subcategory } }) =>
    oneAtATime(function* (): SagaGenerator {
      const cards = yield* select(selectWorkoutCards)
      const card = cards?.find(({ name }) => name === subcategory.workoutCard?.name)
      if (!card) throw new Error('This workout is no longer available')
      const { workoutCardSubcategories: _, ...rest } = card
      const currentBmtWorkout = { ...rest, isComplete: false }

      // Must be read before the change below; afterwards the saved slug would equal the new one
      // and old progress would never be cleared.
      const before = yield* call(currentCard.read)
      yield* call(() => currentCard.change(() => currentBmtWorkout))
      const isSameCard = before.slug === card.slug
      // Choosing the same card again keeps its finished exercises; going from slug 'a' to slug 'b'
      // saves {}.
      const bmtWorkoutProgress = yield* call(() =>
        progress.change((done) => (isSameCard ? done : {})),
      )
      yield* put(setCurrentBmtWorkout.success({ currentBmtWorkout, bmtWorkoutProgress }))
    }),
)

const startNewBmtWorkout = new AsyncSaga(
  actions.START_NEW_BMT_WORKOUT_CARD,
  function* ({ params: { subcategory, exerciseSlug } }): SagaGenerator {
    // Setting the card comes first, because a change of card empties the progress and would wipe
    // out an exercise saved before it. No mutex is taken here, as each of the two sagas takes it
    // for its own step.
    yield* runAsyncSaga(actions.SET_CURRENT_BMT_WORKOUT, { subcategory })
    const exercise = { exerciseSlug, subcategorySlug: subcategory.slug }
    yield* runAsyncSaga(actions.SAVE_BMT_WORKOUT_PROGRESS, exercise, noLoadingOverlay)
    yield* put(startNewBmtWorkout.success())
  },
)

/**
 * Shared by save, remove and clear. Replaces the list of one subcategory, starting from an empty
 * one if there is none, and keeps the others.
 */
const changeProgress = (
  subcategorySlug: string,
  update: (done: readonly string[]) => readonly string[],
) =>
  oneAtATime(function* (): SagaGenerator {
    const next = yield* call(() =>
      progress.change((all) => ({
        ...all,
        [subcategorySlug]: update(all[subcategorySlug] ?? []),
      })),
    )
    // Removing and clearing also report through the save action, since that is the one whose
    // reducer replaces the progress in the store.
    yield* put(saveBmtWorkoutProgress.success(next))
  })

/**
 * The set keeps a repeated press from counting twice: 'a' added to ['a'] stays ['a'].
 */
const saveBmtWorkoutProgress: AsyncSaga<
  { exerciseSlug: string; subcategorySlug: string },
  BmtWorkoutProgress
> = new AsyncSaga(
  actions.SAVE_BMT_WORKOUT_PROGRESS,
  ({ params: { subcategorySlug, exerciseSlug } }) =>
    changeProgress(subcategorySlug, (done) => [...new Set([...done, exerciseSlug])]),
  noLoadingOverlay,
)

const removeBmtWorkoutProgress = new AsyncSaga(
  actions.REMOVE_BMT_WORKOUT_PROGRESS,
  ({ params: { subcategorySlug, exerciseSlug } }) =>
    changeProgress(subcategorySlug, (done) => done.filter((slug) => slug !== exerciseSlug)),
  noLoadingOverlay,
)

const clearCardSubcategoryProgress = new AsyncSaga(
  actions.CLEAR_WORKOUT_CARD_SUBCATEGORY_PROGRESS,
  ({ params: { slug } }) => changeProgress(slug, () => []),
)

const completeWorkoutCard = new AsyncSaga(actions.COMPLETE_WORKOUT_CARD, () =>
  oneAtATime(function* (): SagaGenerator {
    // Read inside the mutex, so a second press waits for the first and then finds isComplete set.
    const card = yield* select(selectCurrentBmtWorkout)
    const { slug } = card
    // A second press must not count the card twice.
    if (!slug || card.isComplete) return
    const currentBmtWorkout = { ...card, isComplete: true }
    yield* call(() => currentCard.change(() => currentBmtWorkout))
    const bmtWorkoutProgress = yield* call(progress.read)
    yield* put(setCurrentBmtWorkout.success({ currentBmtWorkout, bmtWorkoutProgress }))
    const completion = { slug, timeStamp: getDateIsoString() }
    // Keeps the newest three: a, b, c followed by d becomes b, c, d.
    const latest = yield* call(() =>
      completions.change((recent) => [...recent, completion].slice(-KEPT_COMPLETIONS)),
    )
    yield* put(completeWorkoutCard.success())
    // Guests have no achievements.
    if (yield* select(selectSessionUserId))
      yield* put(request(actions.UPDATE_WORKOUT_CARD_ACHIEVEMENTS, { completions: latest }))
  }),
)

export function* bmtWorkoutSagas(): SagaGenerator {
  yield* everyRequest(
    setCurrentBmtWorkout,
    startNewBmtWorkout,
    saveBmtWorkoutProgress,
    removeBmtWorkoutProgress,
    clearCardSubcategoryProgress,
    completeWorkoutCard,
  )
}
