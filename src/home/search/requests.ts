import { actionType, requestType } from '#/core/requests/requestType'
import type { HomeFilters, SearchResult, VnaType } from '#/home/search/records'

interface SearchPage {
  type: VnaType
  initial: boolean
  searchResults: readonly SearchResult[]
  total: number
  /** What was searched for. */
  filters: HomeFilters
}

type SearchParams =
  | {
      type?: VnaType
      initial?: boolean
      /** Searches for the same as the last time, whatever the form holds by now. */
      repeats?: boolean
    }
  | undefined

export const searchActions = {
  /** Searches for what the home page's form holds; `initial: false` loads the next page. */
  SEARCH: requestType<SearchParams>('HOME_PAGE_SEARCH'),
  /** Runs each search. Its loads, errors and successes have this type, not that of `SEARCH`. */
  OSS_SEARCH: requestType<SearchParams, SearchPage>('OSS_SEARCH'),
  /** `isNew`: the results that are held belong to another search. */
  SEARCH_FAILED: actionType<{ vnaType: VnaType; filters: HomeFilters; isNew: boolean }>(
    'HOME_PAGE_SEARCH_FAILED',
  ),
}
