import type { FormApi } from 'final-form'
import { actionType, requestType } from '#/core/requests/requestType'
import type {
  Checklist,
  PackingList,
  PackingListPdf,
  PersonalFinances,
  ProgressList,
  PTData,
  PTHistoryEntry,
  PTScore,
  Question,
  SavedProgress,
  Training,
  UnsavedProgress,
  WeightLogEntry,
} from '#/training/records'

type LearnedCards = Readonly<Record<string, readonly string[]>>

export const awaitingTrainingActions = {
  INITIALIZE_STATE: requestType<SavedProgress, SavedProgress>('AWAITING_TRAINING_INIT_STATE'),
  /** The signed-in user's record was read again: another phone or the recruiter may have changed it. */
  RECORD_READ: actionType<{ record: Training | null }>('AWAITING_TRAINING_RECORD_READ'),

  CALCULATE_PT_SCORE: requestType<
    { ptData: PTData; form: FormApi },
    { score: PTScore; updatedPtHistory: readonly PTHistoryEntry[] }
  >('AWAITING_TRAINING_CALCULATE_PT_SCORE'),
  SAVE_PT_HISTORY: requestType('AWAITING_TRAINING_SAVE_PT_HISTORY'),
  DELETE_PT_SCORE: requestType<{ score: PTHistoryEntry }, readonly PTHistoryEntry[]>(
    'AWAITING_TRAINING_DELETE_PT_SCORE',
  ),
  CLEAR_CURRENT_PT_SCORE: actionType('AWAITING_TRAINING_CLEAR_CURRENT_PT_SCORE'),
  LOG_WEIGHT: requestType<{ weightData: WeightLogEntry }, { weightLog: readonly WeightLogEntry[] }>(
    'LOG_WEIGHT',
  ),
  DELETE_WEIGHT_ENTRY: requestType<
    { weightData: WeightLogEntry },
    { weightLog: readonly WeightLogEntry[] }
  >('DELETE_WEIGHT_ENTRY'),

  /** Ticks an item of a checklist, or unticks it, at once; the requests below save the list. */
  TICK_ITEM: actionType<{ list: Checklist; id: string; isGuest: boolean }>(
    'AWAITING_TRAINING_TICK_ITEM',
  ),
  SAVE_PACKING_LIST: requestType<undefined, readonly string[]>(
    'AWAITING_TRAINING_SAVE_PACKING_LIST',
  ),
  SAVE_FINANCE_LIST: requestType<undefined, readonly string[]>(
    'AWAITING_TRAINING_SAVE_FINANCE_LIST',
  ),
  /** The backend has these entries. The list counts as unsaved when it has changed since they were sent. */
  LIST_SAVED: actionType<{ list: ProgressList; entries: readonly unknown[] }>(
    'AWAITING_TRAINING_LIST_SAVED',
  ),
  /** The list is about to differ from the backend's. */
  LIST_UNSAVED: actionType<{ list: ProgressList }>('AWAITING_TRAINING_LIST_UNSAVED'),
  SAVE_UNSAVED_PROGRESS: requestType('AWAITING_TRAINING_SAVE_UNSAVED_PROGRESS'),
  /** Merges changes from before the session ran out into the lists that have been read since. */
  RESTORE_UNSAVED_PROGRESS: requestType<UnsavedProgress, UnsavedProgress>(
    'AWAITING_TRAINING_RESTORE_UNSAVED_PROGRESS',
  ),
  ADD_START_DATE_TO_CALENDAR: requestType('AWAITING_TRAINING_ADD_START_DATE_TO_CALENDAR'),

  FETCH_ALL_QUESTIONS: requestType<undefined, readonly Question[]>('FETCH_ALL_QUESTIONS'),
  FETCH_PACKING_LISTS: requestType<undefined, readonly PackingList[]>('FETCH_PACKING_LISTS'),
  GET_BMT_PACKING_LIST_PDF: requestType<undefined, PackingListPdf>('GET_BMT_PACKING_LIST_PDF'),
  GET_PERSONAL_FINANCES: requestType<undefined, PersonalFinances>('GET_PERSONAL_FINANCES'),

  COMPLETE_FLASH_CARDS: requestType<
    { cards: readonly Question[] },
    { completedFlashCards: readonly Question[] }
  >('COMPLETE_FLASH_CARDS'),
  SAVE_FLASHCARD_SLUG: requestType<{ slug: string; category: string }, LearnedCards>(
    'SAVE_FLASHCARD_SLUG',
  ),
  /** Takes the slug of the category. */
  RESET_FLASHCARD_CATEGORY_PROGRESS: requestType<string, LearnedCards>(
    'RESET_FLASHCARD_CATEGORY_PROGRESS',
  ),
  SAVE_QUIZ_SCORE: requestType<
    { category: string; score: number },
    Readonly<Record<string, number>>
  >('SAVE_QUIZ_SCORE'),
  SAVE_QUIZ_GUESS: requestType<
    { question: Question; selectedChoices: readonly number[] },
    Readonly<Record<string, readonly number[]>>
  >('SAVE_QUIZ_GUESS'),
  RESET_QUIZ_GUESSES: requestType('RESET_QUIZ_GUESSES'),
}

export const PT_CALCULATOR_FORM = 'PT_CALCULATOR_FORM'
