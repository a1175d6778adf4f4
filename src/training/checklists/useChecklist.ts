/*
 * Reads the ticks of one checklist from the store and dispatches what changes and saves them.
 */
import { useDispatch, useSelector } from 'react-redux'
import { selectSessionUserId } from '#/core/auth/selectors'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { action } from '#/core/requests/requestType'
import type { RootState } from '#/core/store/state'
import type { Checklist } from '#/training/records'
import { awaitingTrainingActions as actions } from '#/training/requests'

/**
 * The keys are also the names of the state fields that hold the ticks.
 */
const saves = { packingList: actions.SAVE_PACKING_LIST, financeList: actions.SAVE_FINANCE_LIST }

/** The ticks of a checklist. They show at once and are saved a moment later. */
export function useChecklist(list: Checklist) {
  const dispatch = useDispatch()
  const ticked = useSelector((state: RootState) => state.awaitingTraining[list])
  const isGuest = useSelector(selectSessionUserId) === null
  return {
    isTicked: (id: string) => ticked.includes(id),
    tick(id: string) {
      // The tick goes first: the save request carries no ticks itself, and the reducers have run
      // once dispatch returns.
      dispatch(action(actions.TICK_ITEM, { list, id, isGuest }))
      dispatch(request(saves[list], undefined, noLoadingOverlay))
    },
  }
}
