/*
 * Drives the analytics client with fake timers, a store in memory and scripted answers, then
 * compares what was sent with what is still stored. Time moves when a test advances it, so a batch
 * leaves after the client's 30 seconds or at a change of user. A second client in the same test
 * plays the next run of the app: it shares nothing with the first but the store.
 */
import { AnalyticsClient } from '#/core/analytics/client'
import { keyValueStore } from '#/platform/keyValueStore'
import { type PermissionStatus, permissions } from '#/platform/permissions'
import { answerRequests } from '#/testing/services'

jest.mock('#/platform/keyValueStore', () => ({
  keyValueStore: jest.requireActual('#/testing/memoryStore').memoryStore().store,
}))

const readPermission = jest.spyOn(permissions, 'read')

// The store outlives a test, so without this the next client would restore the events and the
// device id of the one before.
beforeEach(async () => {
  jest.useFakeTimers()
  readPermission.mockResolvedValue('granted')
  await keyValueStore.removeMany(await keyValueStore.keys())
})
afterEach(() => jest.useRealTimers())

function startClient() {
  const client = new AnalyticsClient()
  client.init({ apiKey: 'key', endpoint: 'https://analytics.test', appVersion: '2.4.0' })
  return client
}

interface Batch {
  api_key: string
  events: { event_type: string; device_id: string; insert_id: string }[]
}

/** The batches that are sent, answered with these statuses in turn; 0 stands for no network. */
function answerWith(...statuses: number[]) {
  const sent = answerRequests(() => {
    // Answers are used up in order and later requests get 200, so `answerWith()` stands for a
    // service that works.
    const status = statuses.shift() ?? 200
    return status ? { status, body: '{}' } : new TypeError('No network')
  })
  const batches = () => sent.map(({ body }) => body as Batch)
  return {
    batches,
    // Gives one string per request, such as 'a,b' for a batch of two events.
    names: () => batches().map(({ events }) => events.map((event) => event.event_type).join()),
    sizes: () => batches().map(({ events }) => events.length),
  }
}

/**
 * The async form also runs promises between timers, which a send needs: it awaits the store, the
 * permission and the response.
 */
const passBatch = () => jest.advanceTimersByTimeAsync(30_000)

test('events are sent in batches, again after a failure, and once when refused', async () => {
  // No network, 503 and 429 keep the events, so the batch grows from 'a,b' to 'a,b,c,d' until the
  // 200 takes 'a,b,c,d,e'. The 400 refuses 'f', which is not sent again.
  const { batches, names } = answerWith(0, 503, 429, 200, 400, 200)
  const client = startClient()
  client.track('a', { value: 1, label: undefined })
  client.track('b', {})
  await jest.advanceTimersByTimeAsync(29_000)
  expect(names()).toEqual([])
  for (const name of ['c', 'd', 'e', 'f', 'g', 'h']) {
    await passBatch()
    client.track(name, {})
  }
  await passBatch()
  expect(names()).toEqual(['a,b', 'a,b,c', 'a,b,c,d', 'a,b,c,d,e', 'f', 'g', 'h'])
  // The undefined label of 'a' is missing here because JSON leaves it out.
  expect(batches()[0]).toEqual({
    api_key: 'key',
    events: [
      {
        event_type: 'a',
        event_properties: { value: 1 },
        time: expect.any(Number),
        app_version: '2.4.0',
        device_id: expect.stringMatching(/.{5}/),
        insert_id: expect.any(String),
      },
      expect.objectContaining({ event_type: 'b' }),
    ],
  })
  // The repeated events are equal down to their insert ids, by which the service can tell a repeat
  // from a new event.
  const [first, second] = batches().map(({ events }) => events)
  expect(second?.slice(0, 2)).toEqual(first)
})

test('unsent events survive a restart, and a long queue is sent in parts', async () => {
  const { batches, names, sizes } = answerWith(0)
  const client = startClient()
  for (let count = 0; count < 51; count += 1) {
    client.track('before', {})
    // Ids start with the time and restored records are sorted by key, so events of the same
    // millisecond would come back in random order.
    jest.advanceTimersByTime(1)
  }
  await passBatch()
  const next = startClient()
  next.track('after', {})
  await passBatch()
  // The first 50 of 51 fail and end that send. The next run restores all 51 and adds one, which
  // makes 52: a batch of 50 and one of 2.
  expect(sizes()).toEqual([50, 50, 2])
  expect(names()[2]).toBe('before,after')
  const ids = (index: number) => batches()[index]?.events.map((event) => event.insert_id)
  expect(ids(1)).toEqual(ids(0))
  const events = batches().flatMap((batch) => batch.events)
  expect(new Set(events.map((event) => event.device_id)).size).toBe(1)
  // What is left is the device id, as sent events take their records with them.
  expect(await keyValueStore.keys()).toHaveLength(1)
})

// 120 events make batches of 50, 50 and 20. When the second batch fails, its 50 events and the 20
// after it are dropped, not kept for a retry.
test.each([
  { statuses: [], sent: [50, 50, 20] },
  { statuses: [200, 0], sent: [50, 50] },
])("a user's events are sent at sign-out or never: $sent", async ({ statuses, sent }) => {
  const { names, sizes } = answerWith(...statuses)
  const client = startClient()
  for (let count = 0; count < 120; count += 1) client.track('theirs', {})
  client.changeUser()
  client.track('next', {})
  // One second is well below the batch delay, so what is sent by now comes from `changeUser`.
  await jest.advanceTimersByTimeAsync(1000)
  expect(sizes()).toEqual(sent)
  expect(names().join()).not.toContain('next')
  // The device id and the next user's one event.
  expect(await keyValueStore.keys()).toHaveLength(2)
  await passBatch()
  expect(names().at(-1)).toBe('next')
})

test("a user's events leave the phone at sign-out, however slow the network is", async () => {
  const client = startClient()
  // The request never ends, so `send` never gets to remove the record of 'being sent'. The
  // deletion in `changeUser` has to do it.
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}))
  client.track('being sent', {})
  await passBatch()
  client.track('last', {})
  client.changeUser()
  await jest.advanceTimersByTimeAsync(0)
  const [deviceKey, ...events] = await keyValueStore.keys()
  expect(deviceKey).toBe('ANALYTICS_DEVICE')
  expect(events).toEqual([])
})

test.each<[PermissionStatus, sent: string[]]>([
  ['granted', ['before,during', 'after']],
  ['denied', []],
])('events wait for the answer about tracking: %s', async (answer, sent) => {
  readPermission.mockResolvedValue('undetermined')
  const { names } = answerWith()
  const client = startClient()
  client.track('before', {})
  await passBatch()
  expect(names()).toEqual([])
  // The permission is read at each send, so the answer counts from the next batch on. After
  // 'denied' the waiting events are deleted and 'after' is not even queued.
  readPermission.mockResolvedValue(answer)
  for (const name of ['during', 'after']) {
    client.track(name, {})
    await passBatch()
  }
  expect(names()).toEqual(sent)
  expect(await keyValueStore.keys()).toHaveLength(1)
})
