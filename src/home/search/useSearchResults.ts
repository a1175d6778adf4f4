import type { ComponentProps } from 'react'
import type { FlatList } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { useListPages } from '#/components/lists/useListPages'
import { request } from '#/core/requests/request'
import type { VnaType } from '#/home/search/records'
import { searchActions } from '#/home/search/requests'
import {
  selectHomeSearchMeta,
  selectIsMoreToSearchByType,
  selectIsSearchLoading,
  selectSearchKey,
  selectSearchResultsByType,
} from '#/home/search/selectors'

/** With fewer results, a list loads the next page without being scrolled. */
const MIN_RESULTS = 10

type Loads = Pick<
  Parameters<typeof useListPages>[0],
  'onMount' | 'onReconnect' | 'onRefocus' | 'loadType' | 'keepsFilling'
>

/**
 * What a tab shows while the home page searches for something, and the props of the list that shows
 * it. `loads` are for the tab's own content, which it shows otherwise.
 */
export function useSearchResults(type: VnaType, loads: Loads = {}) {
  const dispatch = useDispatch()
  const results = useSelector(selectSearchResultsByType[type])
  const isMoreToSearch = useSelector(selectIsMoreToSearchByType[type])
  const isLoading = useSelector(selectIsSearchLoading)
  const { searching } = useSelector(selectHomeSearchMeta)
  const searchKey = useSelector(selectSearchKey)
  const hasMore = searching && isMoreToSearch
  const paging = useListPages({
    ...loads,
    loadNextPage: () => dispatch(request(searchActions.SEARCH, { type, initial: false })),
    hasMore,
    isLoading,
    rowCount: results.length,
    minRows: MIN_RESULTS,
    searchKey,
  })
  const list = { ...paging, ...dismissesKeyboard }
  return { searching, searchKey, results, isLoading, isLoadingMore: isLoading && hasMore, list }
}

/** Dragging a list closes the keyboard. */
export const dismissesKeyboard = { keyboardDismissMode: 'on-drag' } satisfies Partial<
  ComponentProps<typeof FlatList>
>
