import { useSelector } from 'react-redux'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { awaitingTrainingActions as actions } from '#/training/requests'
import { selectPackingLists } from '#/training/selectors'

/** Loads the packing lists, for a page that shows or counts their items. */
export const usePackingListsLoad = () =>
  useLoad(
    useSelector(selectPackingLists),
    request(actions.FETCH_PACKING_LISTS, undefined, noLoadingOverlay),
  )
