/*
 * Checks the cached and uncached reads of the content service, from the cache rules to the exact
 * URLs, with a store in memory, canned answers and a fixed clock. `getGames` and `getNews` are
 * sample lists built from the same functions as the real ones, one daily and one nightly with an
 * optional query. Tests write entries straight to the device, read through these lists, and tell a
 * cache hit from a fetch by the data or by the number of requests sent.
 */
import { LocalCache } from '#/core/cache/LocalCache'
import { cacheActions } from '#/core/cache/requests'
import { cacheSagas } from '#/core/cache/tasks'
import { CmsService } from '#/core/cms/CmsService'
import { cachedDaily, cachedNightly, orQuery } from '#/core/cms/cached'
import { newCms } from '#/core/cms/content'
import { sinceNight, withinDay } from '#/core/cms/freshness'
import { list } from '#/core/http/schemas'
import { reporter } from '#/core/reporting/reporter'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { files } from '#/platform/files'
import { answerRequests, runStep } from '#/testing/services'
import { startStore } from '#/testing/store'
import { inTimeZone } from '#/testing/timeZone'

/**
 * The tests share this one store, and only its records are cleared between them. Modules loaded
 * anew in isolation also get it through the getter below, as a device keeps its data over a
 * restart.
 */
const mockDevice = jest.requireActual('#/testing/memoryStore').memoryStore()
jest.mock('#/platform/keyValueStore', () => ({
  get keyValueStore() {
    return mockDevice.store
  },
}))

const api = 'https://cms.test/api'
const hour = 3_600_000

beforeEach(() => {
  mockDevice.records.clear()
  // Dates of entries, and the dates in requested URLs, depend on this time.
  jest.useFakeTimers({ now: new Date('2025-03-05T12:00:00Z') })
})
afterEach(() => jest.useRealTimers())

const getGames = cachedDaily(list, 'GAMES_V2', newCms('games'))
const getNews = orQuery(cachedNightly, list, 'NEWS_V2', newCms('news-items'), { sort: 'date' })

const sendNews = () => answerRequests(() => ({ body: '{"data":[{"id":1}],"meta":{}}' }))

test('a list is fetched once a day, also after a restart, until the cache is cleared', async () => {
  const sent = sendNews()
  const read = async () => (await runStep(() => getGames())).data
  expect(await read()).toEqual([{ id: 1 }])
  expect(sent.map(({ url }) => url)).toEqual([`${api}/games`])

  // Modules loaded anew have nothing in memory, so this hit can only come from the device.
  await jest.isolateModulesAsync(async () => {
    const { cachedDaily } = require('#/core/cms/cached') as typeof import('#/core/cms/cached')
    const again = cachedDaily(list, 'GAMES_V2', newCms('games'))
    expect((await runStep(() => again())).data).toEqual([{ id: 1 }])
  })
  expect(sent).toHaveLength(1)

  // The chat entry is found by its prefix. The other key is in neither the fixed list nor under a
  // chat prefix, so it must outlive the clearing.
  await LocalCache.set('CHAT_V2_room', '[]')
  await LocalCache.set('SECONDARY_SOURCES_KEY_V2', '[]')
  await startStore({}, cacheSagas).run(() => runAsyncSaga(cacheActions.CLEAR_CACHE))
  expect(await LocalCache.getAllKeys()).toEqual(['SECONDARY_SOURCES_KEY_V2'])
  await read()
  expect(sent).toHaveLength(2)

  jest.setSystemTime(Date.now() + 25 * hour)
  await read()
  expect(sent).toHaveLength(3)
})

// [zone, written, read, fresh]
test.each<[string, string, string, boolean]>([
  ['UTC', '2025-03-05T00:30Z', '2025-03-05T00:59Z', true],
  ['UTC', '2025-03-05T00:30Z', '2025-03-05T01:00Z', false],
  ['UTC', '2025-03-05T01:05Z', '2025-03-06T00:59Z', true],
  ['UTC', '2025-03-05T01:05Z', '2025-03-06T01:00Z', false],
  ['Africa/Johannesburg', '2025-03-04T12:00Z', '2025-03-04T23:30Z', true],
  ['Africa/Johannesburg', '2025-03-04T00:59Z', '2025-03-04T23:30Z', false],
  ['America/Bogota', '2025-03-05T02:00Z', '2025-03-06T04:59Z', true],
  ['America/Bogota', '2025-03-05T02:00Z', '2025-03-06T05:00Z', false],
  ['Pacific/Kiritimati', '2025-03-05T02:00Z', '2025-03-05T11:00Z', true],
  ['UTC', 'soon', '2025-03-05T11:00Z', false],
])('in %s nightly content of %s is fresh at %s: %p', (zone, written, read, isFresh) => {
  // In UTC the limit is 01:00: content of 00:30 is stale at 01:00 the same day, and content of
  // 01:05 lasts until 01:00 the next day. Bogota is five hours behind UTC, so 05:00Z, where its
  // content turns stale, is local midnight. In Kiritimati, 14 hours ahead, 11:00Z is already 01:00
  // of the next local day, and the content is still fresh. A date that cannot be read is never
  // fresh.
  jest.setSystemTime(new Date(read))
  expect(inTimeZone(zone, () => sinceNight(written))).toBe(isFresh)
})

test('daily content is fresh until the same local time of the next day', () => {
  // Clocks went forward in the night of the 9th.
  const isFresh = () => inTimeZone('America/New_York', () => withinDay('2025-03-08T17:00:00Z'))
  // Written at noon in New York, 17:00Z in winter time. The next noon is 16:00Z in summer time, so
  // this day has only 23 hours.
  jest.setSystemTime(new Date('2025-03-09T15:59:59Z'))
  expect(isFresh()).toBe(true)
  jest.setSystemTime(new Date('2025-03-09T16:00:00Z'))
  expect(isFresh()).toBe(false)
})

/**
 * Without changes this is a valid entry for the current clock. A change to undefined drops the
 * field, since JSON.stringify leaves it out.
 */
const entry = (changes: object) =>
  JSON.stringify({
    lastUpdated: new Date().toISOString(),
    data: [{ id: 'kept' }],
    version: '2.4.0',
    count: false,
    ...changes,
  })

// The rows are functions because the table is built before beforeEach sets the clock. Entries made
// at once would carry the real date, which lies after the fixed one, and would be rejected for
// that alone.
test.each<[string, () => string]>([
  ['an older version of the app', () => entry({ version: '2.3.9' })],
  ['no date', () => entry({ lastUpdated: undefined })],
  ['a date to come', () => entry({ lastUpdated: '2030-01-01T00:00:00.000Z' })],
  ['a date that is no text', () => entry({ lastUpdated: {} })],
  ['a text in place of the list', () => entry({ data: '<html>' })],
  ['nothing in place of the list', () => entry({ data: null })],
  ['half an entry', () => entry({}).slice(0, 40)],
  ['null', () => 'null'],
])('a cache entry with %s is fetched again', async (_, text) => {
  await LocalCache.set('NEWS_V2', text())
  sendNews()
  expect((await runStep(() => getNews())).data).toEqual([{ id: 1 }])
  // The unspoiled entry is served, which shows that the change in the row caused the fetch above.
  await LocalCache.set('NEWS_V2', entry({}))
  expect((await runStep(() => getNews())).data).toEqual([{ id: 'kept' }])
})

test('a query is fetched each time and never cached', async () => {
  await LocalCache.set('NEWS_V2', entry({}))
  const sent = sendNews()
  await runStep(() => getNews({ 'filters[slug][$eq]': 'a&b', sort: 'title' }))
  // The query's `sort` replaces the default one, and `&` within a value is encoded so that it does
  // not begin another parameter.
  expect(sent[0]?.url).toBe(`${api}/news-items?sort=title&filters%5Bslug%5D%5B%24eq%5D=a%26b`)
  // The answer to the query has not replaced the whole list under the same key.
  expect((await runStep(() => getNews())).data).toEqual([{ id: 'kept' }])
})

test.each([
  CmsService.getPersonalFinances,
  CmsService.getReligiousServiceCategories,
  CmsService.getReligiousServiceInfo,
])('a record that is missing is no failure, and is asked for again', async (read) => {
  const sent = answerRequests(() => ({ body: '{"data":null}' }))
  for (const count of [1, 2]) {
    expect((await runStep<{ data: unknown }>(() => read())).data).toBeUndefined()
    // A missing record returns before the cache is written, so the second read sends a second
    // request.
    expect(sent).toHaveLength(count)
  }
})

test('a read succeeds although the cache write fails', async () => {
  sendNews()
  const failure = new Error('Full')
  const full = jest.spyOn(mockDevice.store, 'set').mockRejectedValue(failure)
  const report = jest.spyOn(reporter, 'captureException').mockReturnValue()
  expect((await runStep(() => getNews())).data).toEqual([{ id: 1 }])
  expect(report).toHaveBeenCalledWith(failure)
  // The store outlives this test, and a `set` that still fails would break the tests after it.
  full.mockRestore()
})

test('a failed fetch fails the read and leaves the stale entry', async () => {
  // The old version makes the entry stale; otherwise it would be served and no request would fail.
  const old = entry({ version: '2.3.9' })
  await LocalCache.set('NEWS_V2', old)
  answerRequests(() => ({ status: 503 }))
  await expect(runStep(() => getNews())).rejects.toThrow('503')
  answerRequests(() => ({ body: '<!doctype html>' }))
  await expect(runStep(() => getNews())).rejects.toThrow('unreadable')
  // The entry is written only after a readable answer, so neither the 503 nor the HTML page has
  // touched it.
  expect(await LocalCache.get('NEWS_V2')).toBe(old)
})

// The rows pair the expected path with the call. Ids lose their collection prefix, as
// `channels_15` becomes 15, while plain ids and numbers stay as they are. The slug is encoded, or
// its `&` and `#` would cut the filter short. The date 2025-01-22 lies 42 days before the fixed
// clock.
test.each<[string, () => unknown]>([
  ['channels/15?populate=*', () => CmsService.getChannel('channels_15')],
  ['flights-v2/123?populate=*', () => CmsService.getFlight('flightsV2_123')],
  ['flights-v2/123?populate=*', () => CmsService.getFlight('flightsv2_123')],
  ['flights-v2/7?populate=*', () => CmsService.getFlight(7)],
  ['faq-categories/b7?populate=*', () => CmsService.getFAQCategory('b7')],
  [
    'vdr-careers-v2?populate=*&filters[slug][$eq]=r%26d%20%231%2B',
    () => CmsService.getCareerBySlug('r&d #1+'),
  ],
  [
    'flights-v2?filters[lastUpdated][$gte]=2025-01-22&sort[0]=lastUpdated:desc&sort[1]=name:desc&pagination[pageSize]=1000',
    () => CmsService.getCurrentFlights(),
  ],
  ['feature-toggles', () => CmsService.getFeatureToggles(null)],
])('requests %s without a token', async (path, step) => {
  const sent = answerRequests(() => ({ body: '{}' }))
  // The empty answer need not fit what the call expects, so a failure is ignored: only the request
  // counts here.
  await runStep(step as () => SagaGenerator, 'secret').catch(() => undefined)
  expect(sent).toMatchObject([{ url: `${api}/${path}`, headers: {} }])
})

test('the URL of an attachment keeps its folders and has one token', () => {
  // The slash between folders stays, while the space and the question mark are encoded; a bare `?`
  // would begin the query too early.
  expect(CmsService.getChatroomAttachmentUrl('room 1/a?.png', 'to.ken')).toBe(
    `${api}/chatroom-files/room%201/a%3F.png?token=to.ken`,
  )
  // Segments of `..` would lead out of the folder of chat files, so the call throws and gives no
  // URL.
  expect(() => CmsService.getChatroomAttachmentUrl('room/../../user', 'to.ken')).toThrow()
})

test('a build for the legacy generation still reads newer collections from the new one', async () => {
  await jest.isolateModulesAsync(async () => {
    const { config } = require('#/core/config/config')
    // Set before CmsService is loaded, because lists can fix their URL when they are created. The
    // change stays within these isolated modules.
    config.features.useNewCms = false
    const old = require('#/core/cms/CmsService').CmsService as typeof CmsService
    const { cms, newCms, readContent } =
      require('#/core/cms/content') as typeof import('#/core/cms/content')
    // The new generation wraps a list in `data` and the legacy one sends it bare; readContent
    // gives the same result for both.
    const sent = answerRequests(({ url }) => ({
      body: url.startsWith(api) ? '{"data":[{"id":1}]}' : '[{"id":1}]',
    }))
    for (const url of [cms('news-items', 'news'), newCms('notices')])
      expect((await runStep(() => readContent(list, url))).data.data).toEqual([{ id: 1 }])
    // The second 120 is served from the cache, as it equals the stored count. 121 differs from it
    // and is fetched.
    for (const limit of [120, 120, 121]) await runStep(() => old.getAllQuestions(limit))
    expect(sent.map(({ url }) => url)).toEqual([
      'https://cms.test/news',
      `${api}/notices`,
      'https://cms.test/question?_limit=120',
      'https://cms.test/question?_limit=121',
    ])
  })
})

test('an upload without a response ends after a minute, and half a minute more for each megabyte', async () => {
  // Two million bytes are two megabytes: 60 seconds and twice 30 make 120, so the upload is still
  // open at 119 seconds and aborted by 121.
  jest.spyOn(files, 'part').mockResolvedValue(new Blob(['x'.repeat(2_000_000)]))
  let signal: AbortSignal | null | undefined
  jest.spyOn(globalThis, 'fetch').mockImplementation((_, init) => {
    signal = init?.signal
    // This promise never settles, so only the time limit can end the upload.
    return new Promise(() => {})
  })
  const file = { uri: 'a', name: 'a.jpg', type: 'image', extension: 'jpg' }
  // The catch is attached before the clock moves, so the rejection is handled when it comes and
  // its error can be checked at the end.
  const outcome = runStep(() => CmsService.sendMessageWithAttachment(file, 'r1', 't', '')).catch(
    (error) => error,
  )
  await jest.advanceTimersByTimeAsync(119_000)
  expect(signal?.aborted).toBe(false)
  await jest.advanceTimersByTimeAsync(2000)
  expect(signal?.aborted).toBe(true)
  expect(await outcome).toMatchObject({ message: 'Network Error' })
})
