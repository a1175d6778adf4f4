import { Map, Record, type RecordOf, Set } from 'immutable'
import { slice } from '#/core/store/slice'
import { uniqueArrayOfLatestValuesByProp } from '#/core/utils/merge'
import type { HomeFilters, SearchResult, VnaType } from '#/home/search/records'
import { searchActions } from '#/home/search/requests'

interface SearchFields {
  results: Map<VnaType, readonly SearchResult[]>
  /** How many there are in all, by the service's count. */
  totals: Map<VnaType, number>
  /** How many the last search has found on the tab where it began, or was repeated after a failure. */
  found: number
  /** The types whose last search has failed. */
  failures: Set<VnaType>
  /** How often a new search has replaced the results, also one for the same text. */
  replacements: number
  /** What was last searched for. Later pages use it too, whatever has been typed since. */
  filters: HomeFilters | null
}

type SearchState = RecordOf<SearchFields>

declare module '#/core/store/state' {
  interface RootState {
    search: SearchState
  }
}

const SearchState = Record<SearchFields>({
  results: Map(),
  totals: Map(),
  found: 0,
  failures: Set(),
  replacements: 0,
  filters: null,
})

/** The state in which a new search begins. */
const emptied = ({ filters, replacements }: SearchState) =>
  SearchState({ replacements: filters ? replacements + 1 : 0 })

const mergeResults = uniqueArrayOfLatestValuesByProp(({ searchId }: SearchResult) => searchId)

export const search = slice(SearchState(), (on) => {
  on(searchActions.OSS_SEARCH, (state, { type, initial, searchResults, total, filters }) => {
    const held = initial ? emptied(state) : state
    const { results, totals, found, failures } = held
    return held.merge({
      results: results.set(type, mergeResults(results.get(type), searchResults)),
      totals: totals.set(type, total),
      found: initial || failures.has(type) ? total : found,
      failures: failures.delete(type),
      filters,
    })
  })

  on.action(searchActions.SEARCH_FAILED, (state, { vnaType, filters, isNew }) => {
    const held = isNew ? emptied(state) : state
    return held.set('failures', held.failures.add(vnaType)).set('filters', filters)
  })
})
