/*
 * Keeps the progress of flashcards and quizzes. Learned cards and quiz scores are written to a
 * record on the device, and the record that comes back goes to the store as a whole, so both hold
 * the same. Guesses and completed rounds go to the store alone. Requests run side by side, so a
 * change to a device record is given as a function of the record and not as a finished value.
 */
import { call, put, select } from 'typed-redux-saga'
import { deviceRecord } from '#/core/device/deviceRecord'
import { mapOf, number, texts } from '#/core/http/schemas'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { awaitingTrainingActions as actions } from '#/training/requests'
import { selectQuizGuesses } from '#/training/selectors'

// Stored per device, not per user: they survive a sign-out.
const learnedCards = deviceRecord('LOCAL_COMPLETED_FLASHCARDS', {}, mapOf(texts))
/**
 * One number for each category.
 */
const quizScores = deviceRecord('LOCAL_RECENT_QUIZ_SCORES', {}, mapOf(number))

const saveFlashcardSlug = new AsyncSaga(
  actions.SAVE_FLASHCARD_SLUG,
  function* ({ params: { slug, category } }): SagaGenerator {
    // The new list is built inside change from the record it passes in. Read beforehand, the
    // record could miss a card that another request is saving. The Set keeps the first place of a
    // card: ['a', 'b'] with 'a' added stays ['a', 'b'].
    const cards = yield* call(() =>
      learnedCards.change((record) => ({
        ...record,
        [category]: [...new Set([...(record[category] ?? []), slug])],
      })),
    )
    yield* put(saveFlashcardSlug.success(cards))
  },
).catchWith('Error saving flashcard')

const resetFlashcardCategoryProgress = new AsyncSaga(
  actions.RESET_FLASHCARD_CATEGORY_PROGRESS,
  function* ({ params: category }): SagaGenerator {
    // The category stays with an empty list, and the other categories are kept.
    const cards = yield* call(() =>
      learnedCards.change((record) => ({ ...record, [category]: [] })),
    )
    yield* put(resetFlashcardCategoryProgress.success(cards))
  },
).catchWith('Error resetting flashcard progress')

/** The leaderboard counts its successes. */
const completeFlashCards = new AsyncSaga(
  actions.COMPLETE_FLASH_CARDS,
  function* ({ params: { cards } }): SagaGenerator {
    yield* put(completeFlashCards.success({ completedFlashCards: cards }))
  },
)

const saveQuizScore = new AsyncSaga(
  actions.SAVE_QUIZ_SCORE,
  function* ({ params: { category, score } }): SagaGenerator {
    // A new score replaces the last one of its category, also when it is lower.
    const scores = yield* call(() =>
      quizScores.change((record) => ({ ...record, [category]: score })),
    )
    yield* put(saveQuizScore.success(scores))
  },
).catchWith('Error saving quiz score')

const saveQuizGuess = new AsyncSaga(
  actions.SAVE_QUIZ_GUESS,
  function* ({ params: { question, selectedChoices } }): SagaGenerator {
    // No waiting step lies between this read and the put, so two guesses in quick succession don't
    // overwrite each other.
    const guesses = yield* select(selectQuizGuesses)
    yield* put(saveQuizGuess.success({ ...guesses, [question.slug]: selectedChoices }))
  },
).catchWith('Error saving quiz guess')

const resetQuizGuesses = new AsyncSaga(actions.RESET_QUIZ_GUESSES, function* (): SagaGenerator {
  yield* put(resetQuizGuesses.success())
})

export function* studySagas(): SagaGenerator {
  // takeLatest would cancel the save of the first of two cards marked in quick succession.
  yield* everyRequest(
    saveFlashcardSlug,
    resetFlashcardCategoryProgress,
    completeFlashCards,
    saveQuizScore,
    saveQuizGuess,
    resetQuizGuesses,
  )
}
