import { useDispatch, useSelector } from 'react-redux'
import { useListPages } from '#/components/lists/useListPages'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { bmtActions } from '#/flights/weeks/requests'
import { selectBMTCoinsPhoto } from '#/flights/weeks/selectors'

/** Loads the picture above the pages about orders. */
export function useCoinsPhoto() {
  const dispatch = useDispatch()
  const load = () => dispatch(request(bmtActions.FETCH_BMT_WEEKS, {}, noLoadingOverlay))
  useListPages({ onMount: load, onReconnect: load })
  return useSelector(selectBMTCoinsPhoto)
}
