/*
 * Checks the search queries as plain objects, then runs the search saga on a store whose HTTP
 * answers are set by the test. A saga test changes the form's values to act as typing, dispatches
 * a search with find, and compares what was sent with what the selectors then hold. The entry in
 * answers can be replaced between searches, so that one test can go from success to failure and
 * back.
 */
import { common } from '#/core/common/slice'
import { showForm } from '#/core/forms/registry'
import { transient } from '#/core/store/transient'
import { allSearchQuery, eventSearchQuery } from '#/home/search/queries'
import { HOME_FILTER_FORM, type HomeFilters, VNA_TYPES, type VnaType } from '#/home/search/records'
import { searchActions } from '#/home/search/requests'
import {
  selectHomeSearchMeta,
  selectIsMoreToSearchByType,
  selectSearchResultsByType,
  selectSearchStateByType,
  selectSearchSummary,
} from '#/home/search/selectors'
import { search } from '#/home/search/slice'
import { searchSagas } from '#/home/search/tasks'
import { refusal, startFeature, wholeBody } from '#/testing/startFeature'

const { ALL, EVENT, NEWS, VIDEO } = VNA_TYPES
const SEARCH = 'POST https://search.test/vantor/_search'

/**
 * The text comes with its stars and escapes in place; with the 'and' operator, a result must match
 * each of the words.
 */
const startsOfWords = (query: string) => ({
  query_string: { query, default_operator: 'and', fields: ['priority1'] },
})
/**
 * Only a search of ALL is limited by this filter; one for a single type has a match on vna_type in
 * must instead.
 */
const filterAll = [{ terms: { vna_type: Object.values(VNA_TYPES) } }]

// The two spaces in 'air  Show' leave an empty word between them, which becomes a lone star.
// 'flight 412' under ALL turns into a plain match, while '412' under NEWS stays a search for
// starts of words. In the last case '<' is dropped and the other special characters are escaped,
// so that they are not read as operators.
test.each<[VnaType, string, object]>([
  [ALL, '', { query: { bool: { must: [], filter: filterAll } } }],
  [
    ALL,
    'air  Show',
    { query: { bool: { must: [startsOfWords('air* * Show*')], filter: filterAll } } },
  ],
  [ALL, 'flight 412', { query: { match: { priority1: 'flight 412' } } }],
  [
    NEWS,
    '412',
    {
      query: { bool: { must: [startsOfWords('412*'), { match: { vna_type: NEWS } }], filter: [] } },
      sort: [{ publicationDate: 'desc' }],
    },
  ],
  [
    VIDEO,
    'and/or (F-16) <"a:b',
    {
      query: {
        bool: {
          must: [
            startsOfWords('and\\/or* \\(F\\-16\\)* \\"a\\:b*'),
            { match: { vna_type: VIDEO } },
          ],
          filter: [],
        },
      },
    },
  ],
])('the query for %s and "%s"', (type, keyword, expected) => {
  expect(allSearchQuery({ search: keyword }, type)).toEqual(expected)
})

// The keyword is trimmed, put in lower case and joined by stars, and lng goes out under the name
// lon.
test('events are searched by keyword and distance', () => {
  const area = { lat: 39.9, lng: -83, radius: 321868 }
  expect(eventSearchQuery({ search: ' Open Day ' }, area)).toEqual({
    query: {
      bool: {
        must: [
          { match: { vna_type: EVENT } },
          { wildcard: { priority1: { value: '*open*day*' } } },
        ],
        filter: [
          { range: { endDate: { gt: 'now-1d/d' } } },
          { geo_distance: { distance: '321868m', location: { lat: 39.9, lon: -83 } } },
        ],
      },
    },
  })
})

/**
 * Results are merged by _id, so the same type and number in two answers make one result. The total
 * stays 12 however many ids are given.
 */
const hits = (type: VnaType, ...ids: number[]) =>
  wholeBody({
    hits: {
      hits: ids.map((id) => ({ _id: `${type}_${id}`, _source: { vna_type: type, id } })),
      total: { value: 12 },
    },
  })

/**
 * The form hands out a copy of values at each read. With the object itself, later typing in a test
 * would also change the filters that the store already holds.
 */
function start(answer: unknown) {
  const values: HomeFilters = { radius: 75 }
  showForm(HOME_FILTER_FORM, { getState: () => ({ values: { ...values } }) } as never)
  const feature = startFeature({
    slices: { common, search, transient },
    tasks: [searchSagas],
    answers: {
      [SEARCH]: answer,
      'GET https://maps.test/maps/api/geocode/json?address=43215&key=maps-key': wholeBody({
        results: [{ geometry: { location: { lat: 39.9, lng: -83 } } }],
      }),
    },
  })
  // Waits 10 ms for the saga to end; a call that isn't awaited leaves its search running. Without
  // repeats, the saga falls back on its own default.
  const find = async (type: VnaType, initial = true, repeats?: boolean) => {
    const params = { type, initial, repeats }
    feature.store.dispatch({ type: searchActions.SEARCH, params, meta: {} })
    await new Promise((resolve) => setTimeout(resolve, 10))
  }
  const held = (type: VnaType) =>
    selectSearchResultsByType[type](feature.store.getState()).map(({ id }) => id)
  return { ...feature, values, find, held }
}

test('later pages and repeats take the last search, not what has been typed since', async () => {
  const { values, find, held, sent, answers, store } = start(hits(ALL, 1, 2))
  values.search = 'open'
  await find(ALL)
  values.search = 'something else'
  answers[SEARCH] = hits(ALL, 2, 3)
  await find(ALL, false)

  // The pages 1, 2 and 2, 3 overlap, and the 2 is held once.
  expect(held(ALL)).toEqual([1, 2, 3])
  // Two results were held, so the page starts from 2.
  expect(sent()[1]).toEqual([
    SEARCH,
    { from: 2, size: 10, ...allSearchQuery({ search: 'open' }, ALL) },
  ])
  // Initial together with repeats starts again from 0 and drops result 1, yet still searches for
  // 'open'.
  await find(ALL, true, true)
  expect([held(ALL), sent()[2]?.[1]]).toEqual([
    [2, 3],
    { from: 0, size: 10, ...allSearchQuery({ search: 'open' }, ALL) },
  ])
  expect(selectHomeSearchMeta(store.getState())).toMatchObject({
    searching: true,
    searchTerm: 'open',
    total: 12,
  })

  // A new search on one tab empties the others too, so the total of ALL is unknown again and
  // counts as more to search. Events are still filtered without a text, because of the radius of
  // 75.
  values.search = ''
  await find(EVENT)
  expect(held(ALL)).toEqual([])
  expect(selectIsMoreToSearchByType[ALL](store.getState())).toBe(true)
  expect(selectHomeSearchMeta(store.getState()).filtered).toEqual({ all: false, events: true })
})

test('the zip code is looked up, and the radius sent in metres', async () => {
  const { values, find, sent } = start(hits(EVENT))
  values.location = '43215'
  await find(EVENT)
  // 75 miles × 1609.34 = 120700.5 metres. The lookup of the zip code is sent first, so the search
  // is the second request.
  const area = { lat: 39.9, lng: -83, radius: 120700.5 }
  expect(sent()[1]?.[1]).toMatchObject(eventSearchQuery({}, area))
})

test('a new search cancels all others, and a page only the one of its own type', async () => {
  const { find, held, sent } = start(hits(ALL, 1))
  void find(ALL)
  await find(NEWS)
  // Both requests went out, but the first was cancelled before its answer could be stored.
  expect(sent()).toHaveLength(2)
  // Results are filed under the type that was asked for, so NEWS holds the hit though its vna_type
  // is ALL.
  expect([held(ALL), held(NEWS)]).toEqual([[], [1]])

  void find(ALL, false)
  await find(VIDEO, false)
  expect([held(ALL), held(NEWS), held(VIDEO)]).toEqual([[1], [1], [1]])
})

test('a failed search keeps its results, but not those of the search before', async () => {
  const { values, find, held, sent, answers, errors, store } = start(hits(ALL, 1))
  const state = () => selectSearchStateByType[ALL](store.getState())
  await find(ALL)
  answers[SEARCH] = refusal(500)
  await find(ALL)
  expect([held(ALL), state()]).toEqual([[1], 'loaded'])
  expect(errors()).toEqual([['Error with search', true]])

  // A changed text makes the failure count as a new search, which empties the results.
  values.search = 'guard'
  await find(ALL)
  expect([held(ALL), state()]).toEqual([[], 'failed'])
  expect(selectHomeSearchMeta(store.getState())).toMatchObject({ searching: true })

  // "Try Again" repeats it, whatever has been typed since.
  values.search = 'guard dog'
  // No hits with a total of 12: the state goes by the results held, the summary by the total.
  answers[SEARCH] = hits(ALL)
  await find(ALL, false)
  expect(sent().at(-1)?.[1]).toMatchObject(allSearchQuery({ search: 'guard' }, ALL))
  expect(state()).toBe('empty')
  expect(selectSearchSummary(store.getState())).toBe('12 results for guard')
})
