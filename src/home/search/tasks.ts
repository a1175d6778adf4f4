/*
 * Turns search requests into pages of results in the store. A loop takes each request, cancels the
 * searches it replaces and forks a task, which picks the filters, builds the query, fetches one
 * page and reports success or failure to the slice. The form is read only for searches that don't
 * repeat the last one; the others take the filters from the store.
 */
import type { Task } from 'redux-saga'
import { cancel, fork, put, select, take } from 'typed-redux-saga'
import { setTrayOpen } from '#/components/panels/tray'
import { dslQuery, searchSource } from '#/core/api/dslQuery'
import { geolocateUser } from '#/core/api/geolocateUser'
import { getGoogleMapsApiKey } from '#/core/config/config'
import { getFormById } from '#/core/forms/registry'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { noLoadingOverlay } from '#/core/requests/request'
import { action } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { allSearchQuery, eventSearchQuery, type SearchArea } from '#/home/search/queries'
import {
  HOME_FILTER_FORM,
  type HomeFilters,
  INITIAL_FILTERS,
  SETTINGS_PANEL_OPEN,
  VNA_TYPES,
  type VnaType,
} from '#/home/search/records'
import { searchActions } from '#/home/search/requests'
import {
  searchKeyOf,
  selectFilters,
  selectSearchKey,
  selectSearchResultsByType,
} from '#/home/search/selectors'

const SEARCH_DEFAULT_RESULT_SIZE = 10

const METRES_PER_MILE = 1609.34

const openSearchHomePageSearch = new AsyncSaga(
  searchActions.OSS_SEARCH,
  function* ({ params }): SagaGenerator {
    // A later page repeats the last filters unless told otherwise, and a new search reads the
    // form. Passing both as true runs the last search again from its top.
    const { type = VNA_TYPES.ALL, initial = true, repeats = !initial } = params ?? {}
    yield* put(setTrayOpen(SETTINGS_PANEL_OPEN, false))
    // Read once, so that the filters stored with the answer are those that were sent, even if the
    // form changes meanwhile.
    const filters = yield* getFilters(repeats)
    try {
      const page = yield* searchPage(type, initial, filters)
      yield* put(openSearchHomePageSearch.success({ ...page, initial, type, filters }))
    } catch (error) {
      // Has to be compared before SEARCH_FAILED puts these filters in the store, or they would
      // always look the same. Only a search for something else empties the results.
      const isNew = searchKeyOf(filters) !== (yield* select(selectSearchKey))
      yield* put(action(searchActions.SEARCH_FAILED, { vnaType: type, filters, isNew }))
      throw error
    }
  },
  noLoadingOverlay,
).catchWith('Error with search')

function* searchPage(type: VnaType, initial: boolean, filters: HomeFilters) {
  const query =
    type === VNA_TYPES.EVENT
      ? eventSearchQuery(filters, yield* getSearchArea(filters))
      : allSearchQuery(filters, type)
  // The results held set the offset: with 20 of this type, the next page starts from 20.
  const held = yield* select(selectSearchResultsByType[type])
  const from = initial ? 0 : held.length

  const { data } = yield* dslQuery({ from, size: SEARCH_DEFAULT_RESULT_SIZE, ...query })
  // The searchId comes last so that _id wins over a field of that name; the slice merges pages by
  // it.
  const searchResults = data.hits.hits.map(({ _id, _source }) => ({
    ...searchSource(_source),
    searchId: _id,
  }))
  return { searchResults, total: data.hits.total.value }
}

/** The next page continues the last search, not what has been typed since. */
function* getFilters(repeats: boolean): SagaGenerator<HomeFilters> {
  if (repeats) return yield* select(selectFilters)
  return getFormById<HomeFilters>(HOME_FILTER_FORM)?.getState().values ?? {}
}

/** None without a zip code, or when it can't be located. */
function* getSearchArea({ location, radius }: HomeFilters): SagaGenerator<SearchArea | undefined> {
  const key = getGoogleMapsApiKey()
  if (!location || !key) return undefined
  const { data } = yield* geolocateUser(location, key)
  const place = data.results[0]?.geometry?.location
  // A radius that is missing or 0 falls back to the initial one.
  const miles = radius || INITIAL_FILTERS.radius || 0
  // Rounds off the floating-point error of the multiplication.
  return place && { ...place, radius: Number((miles * METRES_PER_MILE).toFixed(2)) }
}

type SearchRequest = Parameters<typeof openSearchHomePageSearch.saga>[0]

/**
 * One search runs at a time for each type. A new search cancels all of them, the next page only the one
 * of its own type.
 */
function* takeLatestByTypeAfterInit(
  pattern: string,
  saga: (request: SearchRequest) => SagaGenerator,
): SagaGenerator {
  // Ended tasks stay in the map until replaced or cleared; cancelling them does nothing.
  const running = new Map<VnaType, Task>()
  while (true) {
    const request: SearchRequest = yield* take(pattern)
    const { type = VNA_TYPES.ALL, initial = true } = request.params ?? {}
    // Cancels before the fork below, so that an older answer can't land on top of the new search.
    for (const [of, task] of running) if (initial || of === type) yield* cancel(task)
    if (initial) running.clear()
    // The fork doesn't block, so the loop is back at take while the search still runs.
    running.set(type, yield* fork(saga, request))
  }
}

export function* searchSagas(): SagaGenerator {
  yield* fork(takeLatestByTypeAfterInit, searchActions.SEARCH, openSearchHomePageSearch.saga)
}
