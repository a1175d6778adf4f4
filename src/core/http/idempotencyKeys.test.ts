/*
 * Sends series of writes to the backend and compares the idempotency keys they carried. A write
 * whose outcome is unknown must be repeated with its first key, and a new write must get a new
 * one. The unanswered writes live in a map of the module that all tests here share, and they
 * expire by timer, so the clock is fake throughout.
 */
import { config } from '#/core/config/config'
import { HttpRequests } from '#/core/http/HttpRequests'
import { answerRequests } from '#/testing/services'
import { token } from '#/testing/token'

const url = `${config.urls.apiUrl}/codes`
const ann = token(60, { id: 'ann' })
const lost = new TypeError('The connection was cut')

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  // Runs the expiry of writes that are still unanswered, which removes them from the shared map.
  // It must come before the real timers return, or a later test could be given an old key.
  jest.runAllTimers()
  jest.useRealTimers()
})

/**
 * One step of a series. Without any fields it is a successful POST to `/codes` by ann, one second
 * after the step before.
 */
type Write = {
  send?: typeof HttpRequests.postRequest
  answer?: number | Error
  as?: string | null
  path?: string
  body?: object
  after?: number
  /** Seconds in the background, where phones stop timers. */
  away?: number
}

/** Sends the writes one after the other, and numbers their keys. */
async function keysOf(writes: readonly Write[]) {
  // Read anew for each request, so the loop can change the answer between writes.
  let answer: number | Error = 200
  const sent = answerRequests(() => (answer instanceof Error ? answer : { status: answer }))
  for (const { after = 1, as = ann, path = '/codes', body = { name: 'A' }, ...write } of writes) {
    const { send = HttpRequests.postRequest, away = 0 } = write
    answer = write.answer ?? 200
    jest.advanceTimersByTime(after * 1000)
    // Moves the clock without running timers, so only the comparison of times in `sendWithKey` can
    // notice the expiry. With the default second before it, 120 seconds away make 121, just past
    // the limit.
    jest.setSystemTime(Date.now() + away * 1000)
    await send(config.urls.apiUrl + path, body, {}, as).catch(() => {})
  }
  const keys = sent.map(({ headers }) => headers['Idempotency-Key'])
  // Missing keys would equal each other and look like a repeated key.
  expect(keys.every(Boolean)).toBe(true)
  // Replaces each key by the position of the first write that had it: "0 1 0" means that the third
  // write repeated the key of the first.
  return keys.map((key) => keys.indexOf(key)).join(' ')
}

// Each failed try starts the two minutes again: the third try comes 119 + 119 = 238 seconds after
// the first and still has key 0. A POST to `/codes/7` ends the lost one to `/codes`, as one
// address begins with the other, while a PUT ends only writes to its own address.
test.each<[string, string, Write[]]>([
  ['a lost response', '0 0', [{ answer: lost }, {}]],
  ['an overload', '0 0 0', [{ answer: lost }, { answer: 503 }, {}]],
  [
    'a refused token',
    '0 0 0',
    [{ answer: lost }, { answer: 401 }, { as: token(90, { id: 'ann' }) }],
  ],
  ['a response', '0 1', [{}, {}]],
  ['a refusal', '0 1', [{ answer: 409 }, {}]],
  [
    'two minutes since the last try',
    '0 0 0 3',
    [{ answer: lost }, { answer: lost, after: 119 }, { answer: lost, after: 119 }, { after: 121 }],
  ],
  ['two minutes in the background', '0 0 2', [{ answer: lost }, { answer: lost }, { away: 120 }]],
  ['another write', '0 1 0', [{ answer: lost }, { path: '/refresh' }, {}]],
  ['a newer write to the same record', '0 1 2', [{ answer: lost }, { path: '/codes/7' }, {}]],
  [
    'a change of the record above it',
    '0 1 0',
    [{ path: '/codes/7', answer: lost }, { send: HttpRequests.putRequest }, { path: '/codes/7' }],
  ],
  [
    'another user',
    '0 1 2',
    [{ answer: lost }, { as: token(60, { id: 'bob' }), answer: lost }, { as: null }],
  ],
])('after %s, the tries of a write have the keys %s', async (_, keys, writes) => {
  expect(await keysOf(writes)).toBe(keys)
})

test('two writes that are lost at once each keep their key, and no service but the backend gets one', async () => {
  let answer = lost as Error | { status: number }
  const sent = answerRequests(() => answer)
  // Neither of the first two addresses begins with the other, so starting one write doesn't end
  // the other.
  const save = () =>
    Promise.allSettled([
      HttpRequests.postRequest(`${url}/1`, {}),
      HttpRequests.postRequest(`${url}/2`, {}),
      HttpRequests.postRequest('https://service.test/search', {}),
    ])
  await save()
  answer = { status: 200 }
  await save()
  const keys = sent.map(({ headers }) => headers['Idempotency-Key'])
  expect(keys.slice(3)).toEqual(keys.slice(0, 3))
  // Three different entries are the two keys and the undefined of the foreign service.
  expect([new Set(keys).size, keys[2]]).toEqual([3, undefined])
})
