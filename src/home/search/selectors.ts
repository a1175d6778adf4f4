import { createSelector } from 'reselect'
import { createIsLoadingSelector } from '#/core/common/selectors'
import type { Load } from '#/core/requests/useLoad'
import { createSelectorFactory } from '#/core/store/createSelectorFactory'
import type { RootState } from '#/core/store/state'
import { counted } from '#/core/utils/format'
import {
  type HomeFilters,
  INITIAL_FILTERS,
  type SearchResult,
  VNA_TYPES,
  type VnaType,
} from '#/home/search/records'
import { searchActions } from '#/home/search/requests'

/** No list grows longer. */
const MAX_RESULTS = 400

type ByType<T> = Readonly<Record<VnaType, (state: RootState) => T>>

const NONE: readonly SearchResult[] = []

export const selectSearchResultsByType: ByType<readonly SearchResult[]> = createSelectorFactory(
  (type) => (state: RootState) => state.search.results.get(type as VnaType, NONE),
)

/** Undefined until a search of this type has answered. */
const selectSearchResultTotalByType: ByType<number | undefined> = createSelectorFactory(
  (type) => (state: RootState) => state.search.totals.get(type as VnaType),
)

export const selectIsMoreToSearchByType: ByType<boolean> = createSelectorFactory((name) => {
  const type = name as VnaType
  return (state: RootState) => {
    const total = selectSearchResultTotalByType[type](state)
    const count = selectSearchResultsByType[type](state).length
    return total === undefined || count < Math.min(total, MAX_RESULTS)
  }
})

export const selectIsSearchLoading = createIsLoadingSelector(searchActions.OSS_SEARCH)

/** The same, and true from the start until the first search has ended. */
export const selectIsSearchPending = (state: RootState) =>
  selectIsSearchLoading(state) || !state.search.filters

export const selectSearchFailures = (state: RootState) => state.search.failures

/** Until the total is known, a search is running, or begins when its tab comes into view. */
export const selectSearchStateByType: ByType<Load['state']> = createSelectorFactory((name) => {
  const type = name as VnaType
  return (state: RootState) => {
    if (selectSearchResultsByType[type](state).length > 0) return 'loaded'
    if (selectIsSearchPending(state)) return 'loading'
    if (state.search.failures.has(type)) return 'failed'
    return selectSearchResultTotalByType[type](state) === undefined ? 'loading' : 'empty'
  }
})

export const selectFilters = (state: RootState) => state.search.filters ?? INITIAL_FILTERS

/** The key of lists of results, which then begin at their top, and load all pages, after each search. */
export const selectListKey = (state: RootState) => String(state.search.replacements)

/** A text that differs between searches for different things. */
export const searchKeyOf = ({ search, location, radius = INITIAL_FILTERS.radius }: HomeFilters) =>
  [search, location, radius].join()

/** What the results on show were searched for. */
export const selectSearchKey = createSelector(selectFilters, searchKeyOf)

/** What the last search for a text has found; empty without one, and after one that failed. */
export const selectSearchSummary = ({ search: { filters, found, failures } }: RootState) =>
  filters?.search && failures.isEmpty()
    ? `${counted(found || 'No', 'result')} for ${filters.search}`
    : ''

/** Describes the search whose results are shown, not what is being typed. */
export const selectHomeSearchMeta = createSelector(
  selectSearchResultTotalByType[VNA_TYPES.ALL],
  selectFilters,
  (total, filters) => {
    const isChanged = (name: keyof HomeFilters) =>
      Boolean(filters[name]) && filters[name] !== INITIAL_FILTERS[name]
    const searching = isChanged('search')
    return {
      total,
      searching,
      searchTerm: filters.search,
      filtered: {
        all: searching,
        events: searching || isChanged('radius') || isChanged('location') || isChanged('eventType'),
      },
    }
  },
)
