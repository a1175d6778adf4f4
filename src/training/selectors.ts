/*
 * Reads training progress and study content from the `awaitingTraining` state. Plain functions
 * return a stored field as it is, while most derived lists and counts go through `createSelector`,
 * which keeps the same reference until an input changes. The question selectors share
 * `categoryOf`, so they agree on the category of a question.
 */
import { createSelector } from 'reselect'
import type { RootState } from '#/core/store/state'
import {
  isATPSelector,
  loggedInUserDataSelector,
  loggedInUserTrainingStartDateSelector,
} from '#/profile/selectors'
import type { ProgressList, Question, QuestionCategory } from '#/training/records'

export const selectPTHistory = (state: RootState) => state.awaitingTraining.ptHistory
export const selectPackingList = (state: RootState) => state.awaitingTraining.packingList
export const selectFinanceList = (state: RootState) => state.awaitingTraining.financeList
export const selectPackingLists = (state: RootState) => state.awaitingTraining.packingLists
export const selectBmtPackingListPdf = (state: RootState) => state.awaitingTraining.packingListPdf
export const selectPersonalFinances = (state: RootState) => state.awaitingTraining.personalFinances
export const selectCompletedFlashcards = (state: RootState) =>
  state.awaitingTraining.completedFlashcards
export const selectRecentQuizScores = (state: RootState) => state.awaitingTraining.recentQuizScores
export const selectQuizGuesses = (state: RootState) => state.awaitingTraining.quizGuesses
export const selectCurrentPTCalculatorScore = (state: RootState) =>
  state.awaitingTraining.currentPTCalculatorScore
export const selectPTCalculatorDefaults = (state: RootState) =>
  state.awaitingTraining.ptCalculatorDefaults
export const selectAllQuestions = (state: RootState) => state.awaitingTraining.questions
/**
 * A list counts as unsaved when its key is present, even if the value is an empty array. Unlike
 * the field selectors, this builds a new array on each call. The cast is needed because
 * `Object.keys` is typed as returning plain strings.
 */
export const selectUnsavedLists = (state: RootState) =>
  Object.keys(state.awaitingTraining.unsaved) as ProgressList[]
/** Changes with each answer to a save: a training record that was read before is then stale. */
export const selectSavedProgress = createSelector(
  (state: RootState) => state.awaitingTraining.weightLog,
  (state: RootState) => state.fourteenWeekWorkoutStore,
  (state: RootState) => state.awaitingTraining.unsaved,
  loggedInUserDataSelector,
  (weightLog, plan, unsaved, userData) => ({ weightLog, plan, unsaved, userData }),
)
export const selectIsProgressLoaded = (state: RootState) => state.awaitingTraining.isProgressLoaded

/** Whether there is progress to show: on the landing page, and beside the entries of the menus. */
export const shouldShowDashboardSelector = (state: RootState) => {
  // One entry in one of these three lists is enough. A weight log alone doesn't count.
  const { financeList, packingList, ptHistory } = state.awaitingTraining
  return (
    isATPSelector(state) ||
    Boolean(loggedInUserTrainingStartDateSelector(state)) ||
    [financeList, packingList, ptHistory].some(({ length }) => length > 0)
  )
}

/**
 * Read-only lists add 0, and a list without `items` counts as empty: an editable list of 4, a
 * read-only one of 3 and one without items give 4.
 */
export const selectPackingListsItemCount = createSelector(selectPackingLists, (lists) =>
  lists.reduce((count, { readOnly, items = [] }) => count + (readOnly ? 0 : items.length), 0),
)

/**
 * Undefined until the personal finances have been loaded.
 */
export const selectPersonalFinancesTodos = (state: RootState) =>
  selectPersonalFinances(state)?.todoItems

/**
 * Sets the order of the groups in the flattened list below. `as const` keeps the names as literal
 * types, so that they can index the groups.
 */
const TODO_GROUPS = [
  'PrepareYourBankingItems',
  'PayingBillsWhileInTrainingItems',
  'IRSFormW4Items',
  'SGLICostsItems',
  'DeathGratuityItems',
  'ArrearsOfPayItems',
  'RecordOfEmergencyDataItems',
  'ChoosingAGIBillItems',
  'RetirementBenefitsItems',
] as const

/**
 * Stays undefined while nothing is loaded, which callers can tell from a loaded but empty list. A
 * missing group adds no items.
 */
export const selectPersonalFinancesAllTodos = createSelector(
  selectPersonalFinancesTodos,
  (groups) => groups && TODO_GROUPS.flatMap((name) => groups[name] ?? []),
)

/**
 * A question may carry its category under either spelling. The camel-case one wins, and the other
 * is read when that is null or undefined.
 */
const categoryOf = ({ questionCategory, questioncategory }: Question) =>
  questionCategory ?? questioncategory

export const selectQuestionDisplayName = (question: Question) => categoryOf(question)?.displayName

/** Each category once, in the order of its first question. */
export const selectQuestionCategories = createSelector(selectAllQuestions, (questions) => {
  // A Map keeps the order of insertion, and the `has` check below lets the first entry stand:
  // questions with the slugs b, a, b give b, then a.
  const categories = new Map<string, QuestionCategory>()
  for (const question of questions) {
    const { category, displayName } = categoryOf(question) ?? {}
    // Without a display name a question is passed over, so its category takes its place from the
    // first question that has both values.
    if (category && displayName && !categories.has(category))
      categories.set(category, { categorySlug: category, displayName })
  }
  return [...categories.values()]
})

/** By the slug of the category. */
export const selectQuestionCountsByCategory = createSelector(selectAllQuestions, (questions) => {
  const counts: Record<string, number> = {}
  for (const question of questions) {
    const slug = categoryOf(question)?.category
    // Needs the slug alone, so a slug can be counted here without being listed among the
    // categories above. The slugs a, b, a give 2 for a and 1 for b.
    if (slug) counts[slug] = (counts[slug] ?? 0) + 1
  }
  return counts
})

/**
 * Each call creates a selector with its own cache. Keep the result for as long as the slug stays
 * the same, since calling this on each render would filter all questions again and return a new
 * array.
 */
export const createQuestionByCategorySelector = (categorySlug: string) =>
  createSelector(selectAllQuestions, (questions) =>
    questions.filter((question) => categoryOf(question)?.category === categorySlug),
  )
