import { useDispatch } from 'react-redux'
import { careersActions } from '#/careers/requests'
import { useListPages } from '#/components/lists/useListPages'
import { noLoadingOverlay, request } from '#/core/requests/request'

/** Loads the categories of careers, which are fetched once; again when that failed. */
export function useCareerCategories() {
  const dispatch = useDispatch()
  const loadType = careersActions.FETCH_CAREER_CATEGORIES
  const load = () => dispatch(request(loadType, undefined, noLoadingOverlay))
  useListPages({ onMount: load, onReconnect: load, onRefocus: load, loadType })
}
