import { useSelector } from 'react-redux'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { awaitingTrainingActions as actions } from '#/training/requests'
import { selectPersonalFinances } from '#/training/selectors'

/** Loads the tips and to-dos. Each tab calls it, since only the one in view loads. */
export const useFinancesLoad = () =>
  useLoad(
    useSelector(selectPersonalFinances),
    request(actions.GET_PERSONAL_FINANCES, undefined, noLoadingOverlay),
  )
