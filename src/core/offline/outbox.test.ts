/*
 * Follows writes with `retryOnFail` from dispatch to their end: sent, given up, refused, or kept
 * for a user. `start` builds a store with the connectivity sagas and a fake write whose answers
 * each test scripts by text; the test then moves the fake clock and compares the tries, the queue
 * and the actions seen. Writes in one lane go out in order, and separate lanes don't wait for each
 * other. `connection.isLost` is shared by the whole module, so tries set it and some tests set it
 * by hand.
 */
import { delay, put, takeEvery, takeLatest } from 'typed-redux-saga'
import { post } from '#/core/api/backend'
import { authActions } from '#/core/auth/actions'
import { commonActions, type ToastNotification } from '#/core/common/actions'
import { config } from '#/core/config/config'
import { HttpFailure } from '#/core/http/HttpFailure'
import { connection } from '#/core/http/HttpRequests'
import { nothing } from '#/core/http/schemas'
import { parkRequest, queueActions } from '#/core/offline/actions'
import { createUnsentSelector, selectRefusedItems } from '#/core/offline/selectors'
import { connectivitySagas } from '#/core/offline/tasks'
import { reporter } from '#/core/reporting/reporter'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest } from '#/core/requests/register'
import { type RequestMeta, request } from '#/core/requests/request'
import { type Action, requestType, successType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { storeActions } from '#/core/store/actions'
import { startStore } from '#/testing/store'
import { token } from '#/testing/token'

jest.mock('#/platform/network', () => ({
  network: {
    read: async () => ({ type: 'wifi' }),
    watch: (emit: (state: object) => void) => {
      emit({})
      return () => {}
    },
  },
}))

beforeEach(() => {
  jest.useFakeTimers()
  jest.replaceProperty(config.urls, 'apiUrl', 'https://backend.test')
  // Builds a new response for each call, because the body of a `Response` can be read only once.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('["general"]'))
})
afterEach(() => jest.useRealTimers())

const WRITE = requestType<string>('WRITE')
const POSTED = requestType<string>('POSTED')

/**
 * Goes through the real `post` down to `fetch`, unlike the write in `start`, so that a test can
 * look at the headers.
 */
const posted = new AsyncSaga(POSTED, function* ({ params }): SagaGenerator {
  yield* post(nothing, '/write', params)
  yield* put(posted.success())
})

/** No response. */
const LOST = 0

/**
 * A store in which the tries to send a text are answered with these statuses, later ones with 200.
 * `tries` holds each text with the second in which it was sent.
 */
function start(answers: Record<string, number[]> = {}, watch: typeof takeEvery = takeEvery) {
  const startTime = Date.now()
  const tries: [text: string, second: number][] = []
  const write = new AsyncSaga(WRITE, function* ({ params }): SagaGenerator {
    // Noted before the answer is known, so failed tries count too. The clock is the fake one; a
    // retry at 5.01 seconds is rounded to 5.
    tries.push([params, Math.round((Date.now() - startTime) / 1000)])
    // Each try uses up one answer: `[LOST, 409]` gives 0, then 409, then 200. It has to be `??`,
    // since `||` would turn `LOST`, which is 0, into 200.
    const status = answers[params]?.shift() ?? 200
    yield* delay(10)
    const url = `${config.urls.apiUrl}/x`
    // Set before the throw, which ends this generator. A failure without a response object stands
    // for no answer at all.
    connection.isLost = status === LOST
    if (status !== 200) throw new HttpFailure(url, status ? { status, data: {} } : undefined)
    yield* put(write.success())
  }).catchWith('Not written')
  const started = startStore({}, connectivitySagas, function* () {
    yield* watch(write.REQUEST, write.saga)
    yield* everyRequest(posted)
  })
  const { store, actions } = started
  const seen = (type: string) => actions.filter((action) => action.type === type)
  return {
    ...started,
    tries,
    texts: () => tries.map(([text]) => text),
    seen,
    // `meta` comes last, so a test can override `retryOnFail` as well.
    write: (text: string, meta: RequestMeta = {}) =>
      store.dispatch(request(WRITE, text, { retryOnFail: true, ...meta })),
    left: () =>
      store
        .getState()
        .offlineQueue.queuedItems.map(({ params }) => params)
        .toArray(),
    signIn: (id: string, seconds = 9000) =>
      store.dispatch({
        type: successType(authActions.LOGIN_LOCAL),
        payload: { token: token(seconds, { id }), refreshToken: token(9000, { id }) },
      } as Action),
  }
}

const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000)

// In the row with two 400s, the lost try between them neither counts as a refusal nor wipes out
// the first one: the third try ends it.
test.each<[string, number[], RequestMeta, tries: number, isSent: boolean]>([
  ['an answer', [], {}, 1, true],
  ['no response', [LOST, LOST, LOST], {}, 4, true],
  ['a 400', [400], {}, 1, false],
  ['one 400 to a message', [400], { retryRefused: true }, 2, true],
  ['two 400s to a message', [400, LOST, 400], { retryRefused: true }, 3, false],
  ['a 409', [409], {}, 1, false],
  ['an overload', [503, 429, 408, 500], {}, 5, true],
  ['an overload without an end', Array(99).fill(503), {}, 20, false],
  ['an upload that always breaks off', Array(99).fill(LOST), { isUpload: true }, 20, false],
])('after %s', async (_, answers, meta, tries, isSent) => {
  const waits = tries > 1
  const app = start({ a: answers })
  app.write('a', meta)
  // The write is in the queue as soon as it is dispatched, before its first answer.
  expect(app.left()).toEqual(['a'])
  // With the pauses that the test of growing pauses expects, the twentieth try comes after about
  // 2655 seconds (675 + 11 × 180), so 3000 are enough.
  await seconds(3000)
  expect(app.tries).toHaveLength(tries)
  expect(app.left()).toEqual([])
  expect(app.seen(successType(WRITE))).toHaveLength(isSent ? 1 : 0)
  expect(app.seen(commonActions.ADD_ERROR)).toHaveLength(isSent ? 0 : 1)
  // Queued once however many tries follow, as later failures have an action of their own.
  expect(app.seen(queueActions.ADD_TO_QUEUE)).toHaveLength(waits ? 1 : 0)
})

test('a lane keeps its order, goes on after a refusal, and holds up no other', async () => {
  const app = start({ a1: [LOST, LOST], b1: [409] })
  for (const text of ['a1', 'a2', 'b1', 'b2']) app.write(text, { lane: text.slice(0, 1) })
  app.write('c')
  await seconds(1)
  // `b2` comes after `c` because it has to wait for the answer to `b1`, while `c` has no lane.
  // `a2` is still held up by `a1`.
  expect(app.texts()).toEqual(['a1', 'b1', 'c', 'b2'])
  app.write('b3', { lane: 'b' })
  await seconds(30)
  expect(app.texts().slice(4)).toEqual(['b3', 'a1', 'a1', 'a2'])
})

test('pauses grow, and end when the network is back or the lane gets another request', async () => {
  const app = start({ a: Array(20).fill(LOST) })
  app.write('a', { lane: 'a' })
  await seconds(700)
  const times = app.tries.map(([, second]) => second)
  // The pauses double from 5 to 160 seconds and then stay at 180.
  expect(times).toEqual([0, 5, 15, 35, 75, 155, 315, 495, 675])
  // The next try would be due at about 855 seconds; this brings it forward to 700.
  app.store.dispatch({ type: commonActions.ONLINE })
  await seconds(1)
  expect(app.tries).toHaveLength(10)
  app.write('b', { lane: 'a' })
  await seconds(1)
  // The new write wakes the lane, but `a` stands before it and fails again, so `b` isn't tried.
  expect(app.texts().slice(10)).toEqual(['a'])
})

test('a try that fails after the network is back is repeated at once', async () => {
  const app = start({ a: [LOST, LOST] })
  app.write('a')
  // The second try starts at about 5,010 ms and is answered 10 ms later, so at 5,012 ms it is on
  // its way. The signal arrives during that try and must still cancel the pause after it.
  await jest.advanceTimersByTimeAsync(5_012)
  expect(app.texts()).toEqual(['a', 'a'])
  app.store.dispatch({ type: commonActions.ONLINE })
  await seconds(1)
  expect(app.texts()).toEqual(['a', 'a', 'a'])
})

test.each<[string, number[], object[]]>([
  ['sent', [LOST], [{ title: 'QUEUE SENT', description: 'Your offline activity has been sent' }]],
  ['refused in part', [LOST, 409], []],
])(
  'nothing is sent again while the app is offline; once all is %s, toasts: %j',
  async (_, answers, toasts) => {
    const app = start({ a: answers, c: [LOST, LOST] })
    await seconds(1)
    app.store.dispatch({ type: commonActions.OFFLINE })
    for (const text of ['a', 'c']) app.write(text)
    await seconds(20)
    expect(app.texts()).toEqual(['a', 'c'])
    // The second signal must not send anything twice. The third `c` below is there because its
    // second try is lost too.
    for (let back = 0; back < 2; back++) app.store.dispatch({ type: commonActions.ONLINE })
    await seconds(60)
    expect(app.texts()).toEqual(['a', 'c', 'a', 'c', 'c'])
    const shown = app
      .seen(commonActions.ADD_NOTIFICATION)
      .map((toast) => (toast as Action<{ notification: ToastNotification }>).notification)
    // Arrays must match in length here, so an empty list means that no toast was shown.
    expect(shown).toMatchObject(toasts)
  },
)

test('what is refused after it has waited can be kept, and is neither sent nor counted', async () => {
  // `a` is refused on its second try, after waiting, and is kept. `b` is refused on its first and
  // isn't, although both ask for it.
  const app = start({ a: [LOST, 409, LOST], b: [409] })
  for (const text of ['a', 'b']) app.write(text, { keepRefused: true })
  await seconds(100)
  const state = app.store.getState()
  expect(selectRefusedItems(state)).toMatchObject([{ params: 'a' }])
  expect(createUnsentSelector(WRITE)(state)).toEqual([])
  expect(app.texts()).toEqual(['a', 'b', 'a'])

  // Written once more, it is no second press on the same button.
  app.store.dispatch({ type: commonActions.OFFLINE })
  // The third answer is `LOST`, so this write remains unsent and the selector can list it beside
  // the refused one.
  app.write('a')
  await seconds(1)
  expect(createUnsentSelector(WRITE)(app.store.getState())).toMatchObject([{ params: 'a' }])
})

test.each([
  ['an overload', 503],
  ['a broken upload', LOST],
])('%s gives up nothing within half an hour, however often the user writes', async (_, status) => {
  const app = start({ a: Array(999).fill(status) })
  for (let minute = 0; minute < 30; minute++) {
    app.write(minute ? `${minute}` : 'a', { lane: 'chat', isUpload: true })
    await seconds(60)
  }
  // More than 30 tries without giving up, though 20 end a write in the table above: the limit
  // can't be a plain number of tries. All 30 texts remain, since the first one blocks the lane.
  expect(app.tries.length).toBeGreaterThan(30)
  expect(app.left()).toHaveLength(30)
})

test('a lane goes on at once after a refused item that is kept', async () => {
  const app = start({ a: [LOST, 409] })
  for (const text of ['a', 'b']) app.write(text, { lane: 'chat', keepRefused: true })
  await seconds(6)
  // `b` leaves right after the refusal, about 10 ms later, which rounds to the same second.
  expect(app.tries).toEqual([
    ['a', 0],
    ['a', 5],
    ['b', 5],
  ])
})

test('while nothing gets through, a write waits without a try', async () => {
  const app = start()
  app.signIn('u1')
  await seconds(1)
  app.store.dispatch({ type: commonActions.OFFLINE })
  // The app is offline in both halves of this test, so this flag decides whether a write gets a
  // first try.
  connection.isLost = true
  app.write('a')
  await seconds(1)
  expect(app.seen(queueActions.ADD_TO_QUEUE)).toHaveLength(1)
  expect(app.tries).toEqual([])
  // On a VPN the app stays offline, but the last request got its response.
  connection.isLost = false
  app.write('b')
  await seconds(1)
  expect(app.texts()).toEqual(['b'])
  await seconds(5)
  expect(app.texts()).toEqual(['b', 'a'])
})

test('on a VPN, where the app stays offline, a refused write fails and does not wait', async () => {
  const app = start({ a: [409] })
  app.signIn('u1')
  await seconds(1)
  app.store.dispatch({ type: commonActions.OFFLINE })
  app.write('a')
  await seconds(30)
  expect([app.tries.length, app.left(), app.seen(queueActions.ADD_TO_QUEUE)]).toEqual([1, [], []])
})

test('what was corrected after a refusal is a new write for the backend, and its repeats are the same', async () => {
  const app = start()
  const keys: unknown[] = []
  // The first two answers are for `a`, the last two for its correction `b`.
  const answers = [503, 409, 503, 200]
  jest.mocked(fetch).mockImplementation(async (_, init) => {
    // Probes use `fetch` too. They get their usual answer here, so they take neither a key nor one
    // of the scripted statuses.
    if (init?.method !== 'POST') return new Response('["general"]')
    keys.push(Object(init.headers)['Idempotency-Key'])
    return new Response('{}', { status: answers.shift() })
  })
  const send = (params: string, queueId?: string) => {
    const meta = { retryOnFail: true, keepRefused: true }
    // With the id of the refused item, the correction takes over that item's place. Without one, a
    // new id is made.
    app.store.dispatch({ ...request(POSTED, params, meta), queueId })
  }
  send('a')
  await seconds(10)
  const [refused] = selectRefusedItems(app.store.getState())
  send('b', refused?.id)
  await seconds(10)
  expect(answers).toEqual([])
  const [first, again, corrected, repeated] = keys
  expect([again, repeated]).toEqual([first, corrected])
  // Both texts share one queue id, so a key made from the id alone would fail here.
  expect(corrected).not.toBe(first)
})

test('a form that was submitted twice is sent once, but each step of a lane counts', async () => {
  const app = start({ a: Array(4).fill(LOST) })
  for (let press = 0; press < 2; press++) app.write('a')
  for (let step = 0; step < 2; step++) app.write('a', { lane: 'plan' })
  await seconds(1)
  // One from the two presses without a lane and two from the steps of the lane. The lost answers
  // keep them in the queue to be counted.
  expect(app.left()).toEqual(['a', 'a', 'a'])
})

test('what one user has written waits for the next sign-in of that user', async () => {
  const answers = { a: Array(99).fill(401) }
  // The store reads this object at each try, so changing `answers.a` later changes what the next
  // tries get.
  const app = start(answers)
  const endSession = (reset?: object) => {
    app.store.dispatch(request(storeActions.RESET_STORE, reset))
    app.store.dispatch({ type: successType(authActions.CLEAR_AUTH), payload: {} } as Action)
  }
  app.signIn('u1')
  app.write('a')
  await seconds(1)
  endSession({ keepsQueue: true })
  app.signIn('u2')
  // How often the first user's write was tried before doesn't matter, so the checks look only at
  // what comes after.
  const before = app.tries.length
  app.write('b')
  await seconds(400)
  expect(app.texts().slice(before)).toEqual(['b'])
  expect(createUnsentSelector(WRITE)(app.store.getState())).toEqual([])

  endSession({ keepsQueue: true })
  answers.a = []
  app.signIn('u1')
  expect(createUnsentSelector(WRITE)(app.store.getState())).toMatchObject([{ params: 'a' }])
  await seconds(10)
  expect(app.texts().slice(before)).toEqual(['b', 'a'])

  // Signing out by hand empties the queue, also of what is on its way.
  answers.a = [LOST]
  app.write('a')
  // Runs before the 10 ms of the try have passed. Its failure then finds an emptied queue, and
  // must neither put the write back nor show an error.
  endSession()
  app.signIn('u1')
  await seconds(400)
  expect(app.texts().slice(before)).toEqual(['b', 'a', 'a'])
  expect(app.seen(commonActions.ADD_ERROR)).toEqual([])
})

test('a newer request does not cancel one that is on its way', async () => {
  // `takeLatest` would normally cancel the saga of `a` when `b` arrives. Here `a` must still get
  // its lost answer, its retry and its success.
  const app = start({ a: [LOST] }, takeLatest)
  app.write('a')
  app.write('b')
  await seconds(10)
  expect(app.texts()).toEqual(['a', 'b', 'a'])
  expect(app.seen(successType(WRITE))).toHaveLength(2)
})

test('a write whose type an update has removed is reported, and not announced as sent', async () => {
  const report = jest.spyOn(reporter, 'captureException').mockReturnValue()
  const app = start()
  // Parked directly, without a first try, under a type that no saga in this store handles.
  // `keepRefused` doesn't hold it in the queue.
  app.store.dispatch(parkRequest({ type: 'GONE', params: 'a', meta: { keepRefused: true } }))
  app.store.dispatch({ type: commonActions.ONLINE })
  await seconds(10)
  expect(app.left()).toEqual([])
  expect(app.seen(queueActions.QUEUE_SENT)).toEqual([])
  expect(report).toHaveBeenCalledTimes(1)
})
