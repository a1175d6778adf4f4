import { useIsFocused } from '@react-navigation/core'
import type { ComponentProps } from 'react'
import type { FlatList } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { useListPages } from '#/components/lists/useListPages'
import { useOnReconnect } from '#/core/common/useOnReconnect'
import { type RequestMeta, request } from '#/core/requests/request'
import type { VnaType } from '#/home/search/records'
import { searchActions } from '#/home/search/requests'
import {
  selectHomeSearchMeta,
  selectIsMoreToSearchByType,
  selectIsSearchPending,
  selectListKey,
  selectSearchFailures,
  selectSearchResultsByType,
  selectSearchStateByType,
} from '#/home/search/selectors'

/** With fewer results, a list loads the next page without being scrolled. */
const MIN_RESULTS = 10

interface Options {
  /** Whether the tab shows results also while nothing is searched for. */
  isAlwaysShown?: boolean
  keepsFilling?: boolean
}

/**
 * What the home page's search has found for a tab, and the props of the list that shows it. The home
 * page starts a search; the tab loads the other pages of it, and repeats it after a failure.
 */
export function useSearchResults(
  type: VnaType,
  { isAlwaysShown = false, keepsFilling }: Options = {},
) {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const results = useSelector(selectSearchResultsByType[type])
  const isMoreToSearch = useSelector(selectIsMoreToSearchByType[type])
  const isLoading = useSelector(selectIsSearchPending)
  const state = useSelector(selectSearchStateByType[type])
  const hasFailed = useSelector(selectSearchFailures).has(type)
  const { searching } = useSelector(selectHomeSearchMeta)
  const searchKey = useSelector(selectListKey)
  const isShown = searching || isAlwaysShown
  const hasMore = isShown && isMoreToSearch
  const loadNextPage = (meta?: RequestMeta) => {
    dispatch(request(searchActions.SEARCH, { type, initial: false }, meta))
  }
  const paging = useListPages({
    // A list that gains focus starts it by itself.
    loadNextPage: () => loadNextPage({ quietOffline: true }),
    hasMore,
    isLoading,
    rowCount: results.length,
    minRows: MIN_RESULTS,
    keepsFilling: keepsFilling && !hasFailed,
    searchKey,
  })
  useOnReconnect(() => {
    if (isFocused && isShown && hasFailed) loadNextPage()
  })
  return {
    searching,
    searchKey,
    results,
    load: { state, isLoading, reload: () => loadNextPage() },
    isLoadingMore: isLoading && hasMore,
    list: { ...paging, ...dismissesKeyboard },
  }
}

/** Dragging a list closes the keyboard. */
export const dismissesKeyboard = { keyboardDismissMode: 'on-drag' } satisfies Partial<
  ComponentProps<typeof FlatList>
>
