import { useSelector } from 'react-redux'
import { Chip } from '#/components/layout/Chip'
import { NAV_ROUTES as N, type RouteName } from '#/core/navigation/routes'
import type { RootState } from '#/core/store/state'
import {
  select14WeekFitnessPlanLength,
  selectWorkoutWeeksCompleted,
} from '#/fitness/fourteenWeeks/selectors'
import {
  selectCompletedFlashcards,
  selectFinanceList,
  selectPackingList,
  selectPackingListsItemCount,
  selectPersonalFinancesAllTodos,
  selectPTHistory,
  selectQuestionCountsByCategory,
} from '#/training/selectors'

type Progress = (state: RootState) => string

const progress: Readonly<Record<string, Progress>> = {
  packing: (state) => `${selectPackingList(state).length}/${selectPackingListsItemCount(state)}`,
  finances: (state) =>
    `${selectFinanceList(state).length}/${selectPersonalFinancesAllTodos(state)?.length ?? 0}`,
  pt: (state) => `${Math.round((selectPTHistory(state)[0]?.total ?? 0) * 10) / 10}/100`,
  training: (state) =>
    `${selectWorkoutWeeksCompleted(state).length}/${select14WeekFitnessPlanLength(state)}`,
}

const cardsOf =
  (category: string): Progress =>
  (state) =>
    `${selectCompletedFlashcards(state)[category]?.length ?? 0}/${selectQuestionCountsByCategory(state)[category] ?? 0}`

/** How far the user is with something; any other type is a category of flash cards. */
export function ProgressChip({ type }: { type: string }) {
  const text = useSelector(progress[type] ?? cardsOf(type))
  const hasPassed = useSelector(selectPTHistory)[0]?.pass
  const variant = type === 'pt' ? (hasPassed ? 'positive' : 'negative') : undefined
  return <Chip text={text} variant={variant} />
}

/** The progress shown beside the menu entry of a page. */
export const chipTypes: { readonly [view in RouteName]?: string } = {
  [N.PACKING_LIST_PAGE]: 'packing',
  [N.PERSONAL_FINANCES_PAGE]: 'finances',
  [N.FOURTEEN_WEEK_WORKOUT_PAGE]: 'training',
  [N.PT_CALCULATOR_PAGE]: 'pt',
}
