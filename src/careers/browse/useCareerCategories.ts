import { useDispatch, useSelector } from 'react-redux'
import { careersActions } from '#/careers/requests'
import { selectCareerCategories } from '#/careers/selectors'
import { useListPages } from '#/components/lists/useListPages'
import { noLoadingOverlay, request } from '#/core/requests/request'

/** Loads the categories of careers, which are fetched once; again when that failed. */
export function useCareerCategories() {
  const dispatch = useDispatch()
  const load = () =>
    dispatch(request(careersActions.FETCH_CAREER_CATEGORIES, undefined, noLoadingOverlay))
  const isEmpty = !useSelector(selectCareerCategories)
  useListPages({ onMount: load, onReconnect: load, onRefocus: load, isEmpty })
}
