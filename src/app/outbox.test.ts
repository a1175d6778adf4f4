/*
 * Plays random but repeatable histories of a phone with two users against a fake backend, and
 * compares what was written with what arrived. Each walk opens a store on memory stores, then
 * takes 40 steps: writes, waits, network changes, changes of session and restarts. At the end both
 * users sign in once more on a good network, so that the queue can drain. Time is faked
 * throughout.
 */
import type { Saga, Task } from 'redux-saga'
import { put } from 'typed-redux-saga'
import { persisted } from '#/app/slices'
import { refreshToken } from '#/auth/tasks/session'
import { post } from '#/core/api/backend'
import { authActions } from '#/core/auth/actions'
import { ownId } from '#/core/auth/currentUser'
import { auth } from '#/core/auth/slice'
import { decodeToken } from '#/core/auth/tokens'
import { common } from '#/core/common/slice'
import { nothing } from '#/core/http/schemas'
import { offlineQueue } from '#/core/offline/slice'
import { connectivitySagas } from '#/core/offline/tasks'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest } from '#/core/requests/register'
import { request } from '#/core/requests/request'
import { type Action, requestType, successType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { storeActions } from '#/core/store/actions'
import { createStore } from '#/core/store/createStore'
import { Persistence } from '#/core/store/Persistence'
import { createTaskRunner } from '#/core/store/taskRunner'
import { memoryStores } from '#/testing/memoryStores'
import { token } from '#/testing/token'

/**
 * The event itself carries nothing; the type is what read returns. Each walk ends on wifi, which
 * is where the next one begins.
 */
const mockNetwork = { type: 'wifi', emit: (_: object) => {} }
jest.mock('#/platform/network', () => ({
  network: {
    read: async () => ({ type: mockNetwork.type }),
    watch: (emit: (state: object) => void) => {
      mockNetwork.emit = emit
      emit({})
      return () => {}
    },
  },
}))

const WRITE = requestType<string>('WRITE')

const write = new AsyncSaga(WRITE, function* ({ params }): SagaGenerator {
  yield* post(nothing, `/write/${yield* ownId()}`, { text: params })
  yield* put(write.success())
})

/** Goes on as another request in its place in the queue, like a photo with a text. */
const WRITE_BOTH = requestType<string>('WRITE_BOTH')

const writeBoth = new AsyncSaga(WRITE_BOTH, function* ({ params, meta, queueId }): SagaGenerator {
  yield* post(nothing, `/write/${yield* ownId()}`, { text: params })
  // The text "a 3" becomes "a 3 text": its first words stay the same, so the check below counts
  // both to one lane.
  const text = request(WRITE, `${params} text`, { retryOnFail: true, lane: meta?.lane })
  yield* put({ ...text, queueId })
  yield* put(writeBoth.success())
})

/** The same numbers for the same seed, so that a failure can be repeated. */
function randomFrom(seed: number) {
  let state = seed
  const next = () => {
    // The shift makes the sum unsigned, so next stays from 0 up to, but not including, 1. Seed 0
    // gives 1_013_904_223 / 2 ** 32, about 0.236, with which pick takes the first of two users.
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0
    return state / 2 ** 32
  }
  return {
    below: (limit: number) => Math.floor(next() * limit),
    pick: <T>(choices: readonly T[]) => choices[Math.floor(next() * choices.length)] as T,
  }
}

/**
 * Being offline or on a VPN fails no request here; the app learns of it from the network's type
 * alone.
 */
const CONDITIONS = [
  'online',
  'online',
  'offline',
  'vpn',
  'request lost',
  'response lost',
  'slow',
  'overloaded',
] as const
const USERS = ['ann', 'bob']
const LANES = ['a', 'b', undefined]

const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms)

/** "ann a 1" is what Ann has written in lane a. Lanes don't wait for each other. */
const laneOf = (text: string) => text.split(' ', 2).join()
/**
 * The sort is stable and compares only user and lane, so the order within a lane is kept for the
 * check and the order between lanes is not.
 */
const inLanes = (texts: string[]) => [...texts].sort((a, b) => laneOf(a).localeCompare(laneOf(b)))

/** A phone that two people use, and the backend, which does a write with the same key once. */
async function walk(seed: number) {
  const random = randomFrom(seed)
  let condition: (typeof CONDITIONS)[number] = 'online'
  let device = memoryStores()
  // Counts the starts of the app. Tokens carry it, which tells the backend which start a request
  // comes from.
  let start = 0
  let tasks: Task[] = []
  const written: string[] = []
  const arrived: string[] = []
  const keys = new Set<string>()

  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, init = {}) => {
    const headers = init.headers as Record<string, string>
    const body = JSON.parse(String(init.body ?? '{}'))
    // Object turns null or undefined into {}, so a request without token data counts as sent by
    // the current start.
    const { id, start: sender = start } = Object(
      decodeToken(headers.Authorization ?? body.refresh_token),
    )
    // The app that sent it has been killed.
    if (sender !== start) return new Promise(() => {})
    // Fixed when the request is sent; a change during the pause doesn't alter its fate.
    const now = condition
    const pause = random.below(now === 'slow' ? 20_000 : 300)
    await new Promise((resolve) => setTimeout(resolve, pause))
    // Lost before the backend has noted anything, unlike a lost response, which fails after the
    // key is stored.
    if (now === 'request lost') throw new TypeError('No connection')
    if (init.method !== 'POST') return new Response('{}')
    if (now === 'overloaded') return new Response('', { status: 503 })
    if (body.refresh_token) {
      const data = { refreshed: true, token: body.refresh_token }
      return new Response(JSON.stringify({ data }))
    }
    // After a fingerprint there is no access token until the renewal is answered.
    if (!headers.Authorization) return new Response('', { status: 401 })
    const key = headers['Idempotency-Key'] ?? ''
    // A repeat with a known key is answered but not noted. A retry under a new key would show up
    // as a second arrival.
    if (!keys.has(key)) arrived.push(`${id} ${body.text}`)
    keys.add(key)
    if (now === 'response lost') throw new TypeError('The connection was cut')
    return new Response('{}')
  })

  async function open(user: string) {
    const { store, actions } = createStore({ auth, common, offlineQueue })
    const persistence = new Persistence(store, persisted, device.stores)
    // Fake timers don't fire by themselves, so the clock is moved before the restore is awaited.
    await wait(0)
    await persistence.restored
    const runner = createTaskRunner(store, persistence.flush)
    const lists = [connectivitySagas, () => everyRequest(write, writeBoth, refreshToken)]
    // Comes after the restore and before the tasks, which thus begin with a token of the current
    // start.
    signIn(store, user)
    tasks = lists.map((list) => runner.run(list as Saga))
    runner.listenTo(actions)
    return store
  }

  const signIn = (store: { dispatch(action: Action): unknown }, id: string, how = 'password') => {
    const grant = token(99_999, { id, start })
    // A fingerprint restores the session alone: the access token has to be renewed first.
    const payload = { refreshToken: grant, ...(how === 'password' && { token: grant }) }
    store.dispatch({ type: successType(authActions.LOGIN_LOCAL), payload } as Action)
    if (how === 'fingerprint') store.dispatch(request(refreshToken.REQUEST))
  }

  let user = random.pick(USERS)
  let store = await open(user)
  const change = (next: typeof condition) => {
    condition = next
    const type = { offline: 'none', vpn: 'vpn' }[String(next)] ?? 'wifi'
    // Only 'offline' and 'vpn' have a type of their own. Going from 'slow' to 'overloaded' stays
    // on wifi, and the app is told nothing.
    if (type === mockNetwork.type) return
    mockNetwork.type = type
    mockNetwork.emit({})
  }
  const endSession = (next: string) => {
    // Writes that the leaving user hasn't sent are still expected to arrive, so the queue has to
    // outlive the reset.
    store.dispatch(request(storeActions.RESET_STORE, { keepsQueue: true }))
    store.dispatch({ type: successType(authActions.CLEAR_AUTH), payload: {} } as Action)
    user = next
    signIn(store, user, random.pick(['password', 'fingerprint']))
  }
  const steps = {
    write() {
      const lane = random.pick(LANES)
      // Without a lane the write's number takes its place: "7 7" is compared as a lane of its own.
      const text = `${lane ?? written.length} ${written.length}`
      written.push(`${user} ${text}`)
      const type = random.pick([WRITE, WRITE_BOTH])
      if (type === WRITE_BOTH) written.push(`${user} ${text} text`)
      store.dispatch(request(type, text, { retryOnFail: true, lane }))
    },
    wait: () => wait(random.below(30_000)),
    network: () => change(random.pick(CONDITIONS)),
    session: () => endSession(random.pick(USERS)),
    async restart() {
      // Up to 4 ms, so that the app is ended at varying points after its last step.
      await wait(random.below(5))
      // New requests of the old app now stay unanswered, while those already on their way may
      // still arrive.
      start += 1
      for (const task of tasks) task.cancel()
      const { records, secrets } = device
      // A copy, so that late saves of the old app can't reach the storage of the new one.
      device = memoryStores()
      for (const [key, record] of records) device.records.set(key, record)
      for (const [key, secret] of secrets) device.secrets.set(key, secret)
      store = await open(user)
    },
  }
  const names = [
    'write',
    'write',
    'write',
    'wait',
    'wait',
    'network',
    'session',
    'restart',
  ] as const
  for (let count = 0; count < 40; count++) await steps[random.pick(names)]()

  change('online')
  for (const next of USERS) {
    // Each user needs a last session, as a write is sent with the token of whoever is signed in
    // and must arrive under its writer's name.
    endSession(next)
    // Sent by hand, because change is silent when the type was wifi already.
    mockNetwork.emit({})
    // Longer than the longest pause between two tries.
    await wait(200_000)
  }
  const left = store.getState().offlineQueue.queuedItems.size
  // Tasks left running would go on into the next walk.
  for (const task of tasks) task.cancel()
  return { left, arrived: inLanes(arrived), written: inLanes(written) }
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('whatever happens to the network, the app and its user, each write arrives once and in order', async () => {
  for (let seed = 0; seed < 200; seed++) {
    const { left, arrived, written } = await walk(seed)
    // The seed is on both sides only so that a failure names the walk to repeat.
    expect({ seed, left, arrived }).toEqual({ seed, left: 0, arrived: written })
  }
}, 60_000)
