import isEqual from 'fast-deep-equal'
import { Record, type RecordOf } from 'immutable'
import { authActions } from '#/core/auth/actions'
import type { RequestAction } from '#/core/requests/request'
import { actionType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import { keepIfEqual } from '#/core/utils/keepIfEqual'
import { mergeLists } from '#/core/utils/mergeLists'
import {
  type DeviceProgress,
  type PackingList,
  type PackingListPdf,
  type PersonalFinances,
  type ProgressList,
  type PTCalculatorDefaults,
  type PTData,
  type PTHistoryEntry,
  type PTScore,
  progressOf,
  type Question,
  type SavedProgress,
  type WeightLogEntry,
} from '#/training/records'
import { awaitingTrainingActions as actions } from '#/training/requests'

interface AwaitingTrainingFields {
  /** The result that the calculator shows. */
  currentPTCalculatorScore: PTScore | null
  /** Newest first. */
  ptHistory: readonly PTHistoryEntry[]
  /** Newest first, one entry a day. */
  weightLog: readonly WeightLogEntry[]
  /** The ids of what is ticked. */
  packingList: readonly string[]
  financeList: readonly string[]
  /** The lists that have changes the backend lacks, each as it was before them. */
  unsaved: { readonly [L in ProgressList]?: AwaitingTrainingFields[L] }
  /** Whether the lists above are those of the backend, so that they can be written back whole. */
  isProgressLoaded: boolean
  questions: readonly Question[]
  packingLists: readonly PackingList[]
  packingListPdf: PackingListPdf | null
  personalFinances: PersonalFinances | null
  completedFlashcards: DeviceProgress['storedFlashcardData']
  recentQuizScores: DeviceProgress['recentQuizScores']
  /** The choices picked so far in the running quiz, by the slug of the question. */
  quizGuesses: { readonly [slug: string]: readonly number[] }
  /** What the calculator was last given. */
  ptCalculatorDefaults: PTCalculatorDefaults
}

export type AwaitingTrainingState = RecordOf<AwaitingTrainingFields>

declare module '#/core/store/state' {
  interface RootState {
    awaitingTraining: AwaitingTrainingState
  }
}

export const AwaitingTrainingState = Record<AwaitingTrainingFields>({
  currentPTCalculatorScore: null,
  ptHistory: [],
  weightLog: [],
  packingList: [],
  financeList: [],
  unsaved: {},
  isProgressLoaded: false,
  questions: [],
  packingLists: [],
  packingListPdf: null,
  personalFinances: null,
  completedFlashcards: {},
  recentQuizScores: {},
  quizGuesses: {},
  ptCalculatorDefaults: {},
})

/** Remembers the list as it is, the base for merging the changes that follow. */
const markUnsaved = (state: AwaitingTrainingState, list: ProgressList) =>
  state.unsaved[list] ? state : state.set('unsaved', { [list]: state[list], ...state.unsaved })

/**
 * Replaces a list by the one read from the backend. Changes that the backend lacks are merged into it,
 * since another device may have changed it too.
 */
function takeList(state: AwaitingTrainingState, list: ProgressList, read: List | null | undefined) {
  // A list that could not be read is missing, and must not empty the one that is held: the next change
  // would write the short list over the saved one.
  if (!read) return state
  const { [list]: before, ...others } = state.unsaved
  if (!before) return state.set(list, keepIfEqual(state[list], read) as never)
  const merged = merge(list, before, state[list], read)
  return state.merge({
    [list]: keepIfEqual(state[list], merged),
    unsaved: isEqual(merged, read)
      ? others
      : keepIfEqual(state.unsaved, { ...others, [list]: read }),
  })
}

type List = AwaitingTrainingFields[ProgressList]

function merge(list: ProgressList, before: List, entries: List, read: List) {
  const merged = mergeLists(before, entries, read) as List
  if (list !== 'ptHistory') return merged
  return [...(merged as readonly PTHistoryEntry[])].sort((a, b) => b.time - a.time)
}

function takeProgress(held: AwaitingTrainingState, saved: SavedProgress) {
  const lists = ['packingList', 'financeList', 'ptHistory'] as const
  const state = lists.reduce((next, list) => takeList(next, list, saved[list]), held)
  return state.merge({
    weightLog: keepIfEqual(state.weightLog, saved.weightLog ?? state.weightLog),
    isProgressLoaded: state.isProgressLoaded || Boolean(saved.packingList),
    completedFlashcards: saved.storedFlashcardData ?? state.completedFlashcards,
    recentQuizScores: saved.recentQuizScores ?? state.recentQuizScores,
  })
}

export const awaitingTraining = slice(AwaitingTrainingState(), (on) => {
  on(actions.INITIALIZE_STATE, (state, saved) =>
    takeProgress(state, saved).merge({ currentPTCalculatorScore: null, questions: [] }),
  )
  // What a guest has ticked and scored belongs to the account that they create. One that exists replaces it.
  on(authActions.CREATE_ACCOUNT, (state) =>
    state.isProgressLoaded
      ? state
      : state.set('unsaved', { packingList: [], financeList: [], ptHistory: [] }),
  )
  // The score and the quiz on the screen stay.
  on.action(actions.RECORD_READ, (state, { record }) => takeProgress(state, progressOf(record)))

  on.action(
    actionType<Pick<RequestAction<{ ptData: PTData }>, 'params'>>(actions.CALCULATE_PT_SCORE),
    (state, { params }) => {
      const { waist, age, gender } = params.ptData
      return state.set('ptCalculatorDefaults', { waist, age, gender })
    },
  )
  on(actions.CALCULATE_PT_SCORE, (state, { score, updatedPtHistory }) =>
    state.merge({ currentPTCalculatorScore: score, ptHistory: updatedPtHistory }),
  )
  on(actions.DELETE_PT_SCORE, (state, ptHistory) => state.set('ptHistory', ptHistory))
  on.action(actions.CLEAR_CURRENT_PT_SCORE, (state) => state.set('currentPTCalculatorScore', null))

  on(actions.LOG_WEIGHT, (state, { weightLog }) => state.set('weightLog', weightLog))
  on(actions.DELETE_WEIGHT_ENTRY, (state, { weightLog }) => state.set('weightLog', weightLog))

  on.action(actions.TICK_ITEM, (state, { list, id, isGuest }) => {
    const ids = state[list]
    const ticked = ids.includes(id) ? ids.filter((each) => each !== id) : [...ids, id]
    // An unsaved list would be merged into the account that signs in next.
    return (isGuest ? state : markUnsaved(state, list)).set(list, ticked)
  })
  on.action(actions.LIST_UNSAVED, (state, { list }) => markUnsaved(state, list))
  on.action(actions.LIST_SAVED, (state, { list, entries }) => {
    const { [list]: _, ...others } = state.unsaved
    const unsaved = isEqual(state[list], entries) ? others : { ...others, [list]: entries }
    return state.set('unsaved', unsaved)
  })
  on(actions.RESTORE_UNSAVED_PROGRESS, (held, changes) =>
    (Object.keys(changes) as ProgressList[]).reduce((state, list) => {
      const { before, entries } = changes[list] as { before: List; entries: List }
      return markUnsaved(state, list).set(list, merge(list, before, entries, state[list]) as never)
    }, held),
  )
  on(actions.SAVE_PACKING_LIST, (state, ids) => state.set('packingList', ids))
  on(actions.SAVE_FINANCE_LIST, (state, ids) => state.set('financeList', ids))

  on(actions.FETCH_ALL_QUESTIONS, (state, questions) => state.set('questions', questions))
  on(actions.FETCH_PACKING_LISTS, (state, lists) => state.set('packingLists', lists))
  on(actions.GET_BMT_PACKING_LIST_PDF, (state, pdf) => state.set('packingListPdf', pdf))
  on(actions.GET_PERSONAL_FINANCES, (state, finances) => state.set('personalFinances', finances))

  on(actions.SAVE_FLASHCARD_SLUG, (state, cards) => state.set('completedFlashcards', cards))
  on(actions.RESET_FLASHCARD_CATEGORY_PROGRESS, (state, cards) =>
    state.set('completedFlashcards', cards),
  )
  on(actions.SAVE_QUIZ_SCORE, (state, scores) => state.set('recentQuizScores', scores))
  on(actions.SAVE_QUIZ_GUESS, (state, guesses) => state.set('quizGuesses', guesses))
  on(actions.RESET_QUIZ_GUESSES, (state) => state.set('quizGuesses', {}))
})
