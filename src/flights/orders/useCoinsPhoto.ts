import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useOnReconnect } from '#/core/common/useOnReconnect'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { bmtActions } from '#/flights/weeks/requests'
import { selectBMTCoinsPhoto } from '#/flights/weeks/selectors'

const load = request(bmtActions.FETCH_BMT_WEEKS, {}, noLoadingOverlay)

/** Loads the picture above the pages about orders. */
export function useCoinsPhoto() {
  const dispatch = useDispatch()
  useEffect(() => {
    dispatch(load)
  }, [dispatch])
  useOnReconnect(() => dispatch(load))
  return useSelector(selectBMTCoinsPhoto)
}
