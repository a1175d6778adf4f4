/*
 * Checks how the app decides whether it is online, and what a parked request keeps of its
 * parameters. The first tests run one probe, or the connectivity sagas, against a mocked network
 * and mocked answers, with fake timers in place of real waiting. Later ones replace `fetch`
 * itself, so that a probe can hang without an answer.
 */
import { createForm } from 'final-form'
import { List } from 'immutable'
import { commonActions } from '#/core/common/actions'
import { connection } from '#/core/http/HttpRequests'
import { parkRequest } from '#/core/offline/actions'
import {
  connectionHealthCanaryTest,
  connectivitySagas,
  retryConnection,
} from '#/core/offline/tasks'
import { reporter } from '#/core/reporting/reporter'
import { storeActions } from '#/core/store/actions'
import { type NetworkType, network } from '#/platform/network'
import { answerRequests } from '#/testing/services'
import { startStore } from '#/testing/store'

jest.mock('#/platform/network', () => ({
  network: { read: jest.fn(), watch: jest.fn(() => () => {}) },
}))

/** The phone changes to a network of this type. */
function change(type: NetworkType) {
  // The new type must be readable before the watcher is told, since the watcher may react by
  // reading it. `lastCall` holds the callback of the latest subscription; without one, nothing is
  // emitted.
  jest.mocked(network.read).mockResolvedValue({ type })
  jest.mocked(network.watch).mock.lastCall?.[0]({ type })
}

const queued = parkRequest({ type: 'FEEDBACK', params: 'a' })

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * The async variant also lets promises resolve between timers, which the sagas need to get on.
 */
const settled = () => jest.advanceTimersByTimeAsync(1000)

// Going online is announced again when something is queued: wifi with a 200 while online gives no
// action with 0 queued, but `ONLINE` with 1.
test.each<[NetworkType, number, boolean, number, string | undefined]>([
  ['wifi', 200, true, 0, undefined],
  ['wifi', 200, true, 1, commonActions.ONLINE],
  ['cellular', 200, false, 0, commonActions.ONLINE],
  ['wifi', 503, true, 1, commonActions.OFFLINE],
  ['wifi', 401, false, 1, undefined],
  ['vpn', 200, true, 0, commonActions.OFFLINE],
  ['none', 200, false, 1, undefined],
])(
  'on %s with status %s, online %s and %s queued: %s',
  async (type, status, online, waiting, expected) => {
    jest.mocked(network.read).mockResolvedValue({ type })
    answerRequests(() => ({ status }))
    const { store, actions, run } = startStore()
    if (!online) store.dispatch({ type: commonActions.OFFLINE })
    if (waiting) store.dispatch(queued)
    const before = actions.length
    // Starts as true so that the check below shows the probe clearing it; only without a network
    // does it stay.
    connection.isLost = true
    await run(connectionHealthCanaryTest)
    expect(connection.isLost).toBe(type === 'none')
    expect(actions.slice(before).map((action) => action.type)).toEqual(expected ? [expected] : [])
  },
)

test('a failed probe is reported, and probing continues', async () => {
  const failure = new Error('Busy')
  const report = jest.spyOn(reporter, 'captureException').mockReturnValue()
  // The first read fails and later ones find no network, so going offline by the second half
  // minute proves that the loop outlived the error.
  jest.mocked(network.read).mockRejectedValueOnce(failure).mockResolvedValue({ type: 'none' })
  const { store } = startStore({}, connectivitySagas)
  await jest.advanceTimersByTimeAsync(30_000)
  expect(report.mock.calls).toEqual([[failure]])
  await jest.advanceTimersByTimeAsync(30_000)
  expect(store.getState().common.online).toBe(false)
})

test('stays offline after a sign-out', async () => {
  const { store } = startStore({}, connectivitySagas)
  change('none')
  await settled()
  store.dispatch({ type: storeActions.RESET_STORE })
  await settled()
  expect(store.getState().common.online).toBe(false)
})

describe('a backend that does not respond', () => {
  const isOnline = ({ store }: ReturnType<typeof startStore>) => store.getState().common.online
  const answer = jest.fn<Promise<Response>, []>()
  const silence = new Promise<Response>(() => {})
  const roles = { ok: true, status: 200, text: async () => '["general"]' } as Response

  beforeEach(() => {
    jest.spyOn(globalThis, 'fetch').mockImplementation(answer)
    // The single-use value goes first although it is chained last: the first fetch hangs for good,
    // and later ones answer with 200.
    answer.mockResolvedValue(roles).mockReturnValueOnce(silence)
  })

  test('makes the app offline until it responds again', async () => {
    const started = startStore({}, connectivitySagas)
    change('wifi')
    // Nothing ever settles the first probe, so only a time limit below 16 seconds can make the app
    // offline here.
    await jest.advanceTimersByTimeAsync(16_000)
    expect(isOnline(started)).toBe(false)
    await jest.advanceTimersByTimeAsync(30_000)
    expect(isOnline(started)).toBe(true)
  })

  test('is probed again when the network changes', async () => {
    const started = startStore({}, connectivitySagas)
    started.store.dispatch({ type: commonActions.OFFLINE })
    change('wifi')
    await settled()
    change('cellular')
    await settled()
    expect(isOnline(started)).toBe(true)
  })

  test('does not override a newer successful probe', async () => {
    const started = startStore({}, connectivitySagas)
    started.store.dispatch({ type: commonActions.OFFLINE })
    change('wifi')
    await settled()
    started.store.dispatch(retryConnection.request())
    // Gives the hanging first probe time to run out. Its late failure must not undo what the retry
    // found.
    await jest.advanceTimersByTimeAsync(16_000)
    expect(isOnline(started)).toBe(true)
  })
})

test('a queued request holds only serialisable data', () => {
  // An object that contains itself: the inner reference is dropped, which leaves `{}`.
  const loop: { self?: unknown } = {}
  loop.self = loop
  const params = {
    text: 'a',
    list: [1, null, { deep: true }],
    form: createForm({ onSubmit: () => {} }),
    date: new Date(0),
    picked: List(['x']),
    press: () => {},
    view: new (class View {
      name = 'v'
    })(),
    loop,
  }
  // `form` is missing because it holds functions, `view` because of its class, and `press` because
  // it is a function. The date and the list survive through their `toJSON`.
  expect(parkRequest({ type: 'FEEDBACK', params }).payload.params).toEqual({
    text: 'a',
    list: [1, null, { deep: true }],
    date: '1970-01-01T00:00:00.000Z',
    picked: ['x'],
    loop: {},
  })
})
