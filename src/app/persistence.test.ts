import { List } from 'immutable'
import { createAppStore } from '#/app/createAppStore'
import { persisted, slices } from '#/app/slices'
import { authActions, type TokenGrant } from '#/core/auth/actions'
import { decodeToken } from '#/core/auth/tokens'
import { removeNotification } from '#/core/common/actions'
import { toastSagas } from '#/core/common/toasts'
import { parkRequest, queueActions, queueItem } from '#/core/offline/actions'
import { selectSendableItems } from '#/core/offline/selectors'
import { reporter } from '#/core/reporting/reporter'
import { request } from '#/core/requests/request'
import { type Action, action, type RequestType, successType } from '#/core/requests/requestType'
import { storeActions } from '#/core/store/actions'
import { createStore } from '#/core/store/createStore'
import { Persistence } from '#/core/store/Persistence'
import { resetSagas } from '#/core/store/reset'
import type { RootState } from '#/core/store/state'
import { createTaskRunner } from '#/core/store/taskRunner'
import { referralActions } from '#/leads/requests'
import { userActions } from '#/profile/requests'
import { memoryStores } from '#/testing/memoryStores'
import { token } from '#/testing/token'
import { awaitingTrainingActions } from '#/training/requests'

const success = <P, R>(type: RequestType<P, R>, payload: R) => ({
  type: successType(type),
  payload,
})

const signIn = (id: string, grant: TokenGrant = {}) =>
  success(authActions.LOGIN_LOCAL, {
    token: token(60, { id }),
    refreshToken: token(9000, { id }),
    ...grant,
  })

const lead = (params: string) => parkRequest({ type: 'SEND_LEAD', params, madeBy: 'u1' })

/** An app on the device, from its start to its end. */
async function open({ stores }: ReturnType<typeof memoryStores>) {
  const { store } = createStore(slices)
  const persistence = new Persistence(store, persisted, stores)
  await persistence.restored
  return { store, flush: persistence.flush }
}

const inOrder = (state: RootState) =>
  state.offlineQueue.queuedItems.map(({ params }) => params).toArray()

beforeEach(() => {
  jest.spyOn(reporter, 'captureException').mockImplementation(() => {})
})

test('restores the session, its user and parked requests, with secrets in the secure store only', async () => {
  const device = memoryStores()
  const { store, flush } = await open(device)
  store.dispatch(signIn('u1', { enableLocalAuth: true }))
  store.dispatch(success(userActions.SET_USER, { user: { id: 'u1', firstName: 'Ann' } }))
  store.dispatch(
    success(authActions.SAVE_ACCOUNT_DETAILS_AND_SEND_VERIFICATION, { password: 'Secret-1' }),
  )
  for (const text of ['a', 'b', 'c']) store.dispatch(lead(text))
  const { auth } = store.getState()
  await flush()

  const texts = [...device.records.values()].join()
  for (const secret of [auth.token, auth.refreshToken, 'Secret-1'])
    expect(texts).not.toContain(secret)
  expect([...device.secrets.values()].join()).not.toContain('Secret-1')

  const state = (await open(device)).store.getState()
  expect(state.auth).toEqual(auth.set('accountCreationDetails', {}))
  expect(state.user.loggedInUser).toEqual({ id: 'u1', firstName: 'Ann' })
  expect(inOrder(state)).toEqual(['a', 'b', 'c'])
})

test('queues what was still being sent when the app ended, in its place', async () => {
  const device = memoryStores()
  const { store, flush } = await open(device)
  const send = (params: string) => {
    const payload = { ...queueItem({ type: 'SEND', params, madeBy: 'u1' }), isSending: true }
    store.dispatch(action(queueActions.SENDING, { payload }))
    return payload
  }
  const item = send('a')
  send('b')
  store.dispatch(action(queueActions.REMOVE_FROM_QUEUE, { item }))
  store.dispatch(lead('c'))
  store.dispatch(signIn('u1'))
  expect(selectSendableItems(store.getState()).size).toBe(1)
  await flush()
  const next = await open(device)
  expect(selectSendableItems(next.store.getState()).map(({ params }) => params)).toEqual(
    List(['b', 'c']),
  )
})

test('writes a change within a second', async () => {
  const device = memoryStores()
  const { store } = await open(device)
  store.dispatch(signIn('u1'))
  store.dispatch(success(userActions.SET_USER, { user: { id: 'u1' } }))
  await new Promise((resolve) => setTimeout(resolve, 900))
  expect((await open(device)).store.getState().user.loggedInUser).toEqual({ id: 'u1' })
})

test('writes a new session, and each change of the queue, at once', async () => {
  const device = memoryStores()
  const { store } = await open(device)
  store.dispatch(signIn('u1'))
  await new Promise(setImmediate)
  store.dispatch(lead('a'))
  await new Promise(setImmediate)
  const stored = (await open(device)).store.getState()
  expect(stored.auth).toEqual(store.getState().auth)
  expect(inOrder(stored)).toEqual(['a'])
})

test('writes nothing when no persisted field changed', async () => {
  const device = memoryStores()
  const { store, flush } = await open(device)
  const loadLeads = () => {
    const referrals = [{ id: 'l1', type: 'LEAD' as const }]
    store.dispatch(success(referralActions.GET_REFERRALS, { referrals }))
  }
  loadLeads()
  await flush()
  const set = jest.spyOn(device.stores.keyValueStore, 'set')
  loadLeads()
  store.dispatch(action(referralActions.REFERRAL_LOG_SEARCH, { searchText: 'ann' }))
  await flush()
  expect(set).not.toHaveBeenCalled()
  store.dispatch(action(referralActions.LEADS_LIST_LAST_VIEWED, {}))
  await flush()
  expect(set).toHaveBeenCalledTimes(1)
})

test('writes a large list only when it has changed', async () => {
  const device = memoryStores()
  const { store, flush } = await open(device)
  store.dispatch(signIn('u1'))
  const referrals = [{ id: 'l1', type: 'LEAD' as const }]
  store.dispatch(success(referralActions.GET_REFERRALS, { referrals }))
  await flush()
  const set = jest.spyOn(device.stores.keyValueStore, 'set')
  store.dispatch(action(referralActions.LEADS_LIST_LAST_VIEWED, {}))
  await flush()
  expect(set.mock.calls.join()).not.toContain('l1')

  const restored = (await open(device)).store.getState().referral
  expect(restored).toEqual(store.getState().referral)
  store.dispatch({ type: storeActions.RESET_STORE })
  await flush()
  expect([...device.records.values()].join()).not.toContain('l1')
})

test('keeps a list that was stored before it had a record of its own', async () => {
  const device = memoryStores()
  const ptHistory = [{ score: 90 }]
  const former = JSON.stringify({ owner: null, state: { ptHistory } })
  device.records.set('root.awaitingTraining', former)
  for (let starts = 0; starts < 2; starts++) {
    const { store, flush } = await open(device)
    expect(store.getState().awaitingTraining.ptHistory).toEqual(ptHistory)
    store.dispatch(success(awaitingTrainingActions.SAVE_PACKING_LIST, [`item ${starts}`]))
    await flush()
  }
})

test('writes changes also while the phone has stopped all timers', async () => {
  const device = memoryStores()
  const { store, flush } = await open(device)
  jest.useFakeTimers({ doNotFake: ['performance'] })
  const texts = Array.from({ length: 60 }, (_, index) => `${index}`)
  for (const text of texts) store.dispatch(lead(text.repeat(20_000)))
  jest.advanceTimersByTime(300)
  store.dispatch(lead('last'))
  await flush()
  jest.useRealTimers()
  expect(inOrder((await open(device)).store.getState())).toHaveLength(61)
})

test('adds requests parked before the restore to the stored ones', async () => {
  const device = memoryStores()
  const first = await open(device)
  first.store.dispatch(lead('a'))
  await first.flush()

  const { store } = createStore(slices)
  const persistence = new Persistence(store, persisted, device.stores)
  store.dispatch(lead('b'))
  await persistence.flush()
  expect(inOrder(store.getState())).toEqual(['a', 'b'])
  expect(inOrder((await open(device)).store.getState())).toEqual(['a', 'b'])
})

test.each([
  ['signing out removes everything of a user but the device login', true],
  ['purging the state removes everything', false],
])('%s', async (_, isSignOut) => {
  const device = memoryStores()
  const { store, flush } = await open(device)
  const initial = store.getState()
  store.dispatch(signIn('u1', { enableLocalAuth: true }))
  store.dispatch(success(userActions.SET_USER, { user: { id: 'u1', firstName: 'Ann' } }))
  store.dispatch(lead('a'))
  await flush()
  const localRefreshToken = isSignOut ? store.getState().auth.localRefreshToken : null
  store.dispatch({ type: storeActions.RESET_STORE })
  if (isSignOut) store.dispatch(success(authActions.CLEAR_AUTH, { localRefreshToken }))
  await flush()
  expect([...device.records.values()].join()).not.toMatch(/u1|Ann/)
  expect([...device.secrets.values()]).toEqual(isSignOut ? [localRefreshToken] : [])
  const auth = initial.auth.merge({ localRefreshToken })
  expect((await open(device)).store.getState()).toEqual({ ...initial, auth })
})

test('deleting the app signs out, also on phones that keep its secrets', async () => {
  const device = memoryStores()
  const { store, flush } = await open(device)
  const initial = store.getState()
  store.dispatch(signIn('u1', { enableLocalAuth: true }))
  await flush()
  device.records.clear()

  const next = await open(device)
  expect(next.store.getState()).toEqual(initial)
  await next.flush()
  expect(device.secrets.size).toBe(0)
})

test('ignores an access token without its refresh token', async () => {
  const device = memoryStores()
  const { store, flush } = await open(device)
  store.dispatch(signIn('u1'))
  store.dispatch(success(userActions.SET_USER, { user: { id: 'u1', firstName: 'Ann' } }))
  await flush()
  device.secrets.delete('root.auth.refreshToken')
  const { auth, user } = (await open(device)).store.getState()
  expect([auth.token, user.loggedInUser]).toEqual([null, null])
})

test('writes what it can, and retries the rest', async () => {
  const device = memoryStores()
  const { store, flush } = await open(device)
  const refuse = jest.spyOn(device.stores.secureStore, 'set').mockRejectedValue(new Error('full'))
  store.dispatch(signIn('u1'))
  store.dispatch(lead('a'))
  await expect(flush()).rejects.toThrow('full')
  expect(inOrder((await open(device)).store.getState())).toEqual(['a'])

  refuse.mockRestore()
  await flush()
  expect((await open(device)).store.getState().auth).toEqual(store.getState().auth)
})

test("never shows a user's data to another one, however the app was closed", async () => {
  const device = memoryStores()
  const { store, flush } = await open(device)
  store.dispatch(signIn('u1'))
  store.dispatch(success(userActions.SET_USER, { user: { id: 'u1', firstName: 'Ann' } }))
  await flush()
  device.secrets.set('root.auth.token', token(60, { id: 'u2' }))

  const next = await open(device)
  expect(next.store.getState().user.loggedInUser).toBeNull()
  await next.flush()
  expect([...device.records.values()].join()).not.toContain('Ann')
})

test('restores the state of one user or none, wherever the phone killed the app', async () => {
  const device = memoryStores()
  const stops: ReturnType<typeof memoryStores>[] = []
  for (const store of Object.values(device.stores))
    for (const change of ['set', 'remove'] as const) {
      const make = store[change] as (...values: string[]) => Promise<void>
      store[change] = async (...values: string[]) => {
        await make(...values)
        const stopped = memoryStores()
        for (const texts of ['records', 'secrets'] as const)
          for (const [key, value] of device[texts]) stopped[texts].set(key, value)
        stops.push(stopped)
      }
    }
  const { store, flush } = await open(device)
  for (const id of ['u1', 'u2']) {
    store.dispatch(signIn(id))
    store.dispatch(success(userActions.SET_USER, { user: { id } }))
    const referrals = [{ id, type: 'LEAD' as const }]
    store.dispatch(success(referralActions.GET_REFERRALS, { referrals }))
    await flush()
    store.dispatch({ type: storeActions.RESET_STORE })
    await flush()
  }

  expect(stops.length).toBeGreaterThan(10)
  for (const stopped of stops) {
    const { auth, referral, user } = (await open(stopped)).store.getState()
    const people = [auth.token, auth.refreshToken].flatMap((token) => decodeToken(token)?.id ?? [])
    expect(new Set(people).size).toBeLessThan(2)
    expect([undefined, people[0]]).toContain(user.loggedInUser?.id)
    expect([undefined, people[0]]).toContain(referral.referrals[0]?.id)
  }
})

test('moves secrets of an older record to the secure store', async () => {
  const device = memoryStores()
  const access = token(60)
  device.records.set(
    'root.auth',
    JSON.stringify({ state: { token: access, refreshToken: 'r', temporaryLogin: true } }),
  )
  const { store, flush } = await open(device)
  expect(store.getState().auth).toMatchObject({ token: access, temporaryLogin: true })
  await flush()
  expect(device.records.get('root.auth')).not.toContain(access)
  expect(device.secrets.get('root.auth.token')).toBe(access)
})

describe('a database that fails', () => {
  const UNREADABLE_START = 3
  const send = (params: string) => {
    const payload = { ...queueItem({ type: 'SEND', params, madeBy: 'u1' }), isSending: true }
    return action(queueActions.SENDING, { payload })
  }
  const signOut = action(queueActions.CLEAR_QUEUE, { madeBy: 'u1' })
  const sessionEnd = request(storeActions.RESET_STORE, { keepsQueue: true })
  const purge = request(storeActions.RESET_STORE)

  /** Starts the app with one stored lead, while the next reads of the database fail. */
  async function openFailing(failures: number) {
    const device = memoryStores()
    const first = await open(device)
    first.store.dispatch(signIn('u1'))
    first.store.dispatch(lead('stored'))
    await first.flush()

    const { get, getMany } = device.stores.keyValueStore
    const failing =
      <K, V>(read: (key: K) => Promise<V>) =>
      async (key: K) => {
        if (failures-- > 0) throw new Error('disk I/O error')
        return read(key)
      }
    Object.assign(device.stores.keyValueStore, { get: failing(get), getMany: failing(getMany) })
    return { device, ...(await open(device)) }
  }

  test('for a moment loses nothing', async () => {
    const { store } = await openFailing(UNREADABLE_START - 1)
    expect(inOrder(store.getState())).toEqual(['stored'])
  })

  test.each<[string, Action[], string[]]>([
    ['without a change', [], ['stored']],
    ['with a new request', [lead('new')], ['stored', 'new']],
    ['after the session has run out', [sessionEnd, lead('new')], ['stored', 'new']],
    ['not after a sign-out', [signOut], []],
    ['not after a purge', [purge, lead('new')], ['new']],
  ])('during the whole start returns its queue later, %s', async (_, changes, expected) => {
    const { device, store, flush } = await openFailing(UNREADABLE_START)
    expect(inOrder(store.getState())).toEqual([])
    for (const change of changes) store.dispatch(change)
    await flush()
    expect(inOrder(store.getState())).toEqual(expected)
    expect(inOrder((await open(device)).store.getState())).toEqual(expected)
  })

  test('even longer is never overwritten, and what is being sent stays so', async () => {
    const { device, store, flush } = await openFailing(UNREADABLE_START + 2)
    store.dispatch(send('new'))
    await expect(flush()).rejects.toThrow('disk')
    expect(device.records.get('root.offlineQueue')).toContain('stored')
    await flush()
    expect(inOrder(store.getState())).toEqual(['stored', 'new'])
    expect(selectSendableItems(store.getState()).map(({ params }) => params)).toEqual(
      List(['stored']),
    )
  })
})

describe('a full device', () => {
  const toasts = (state: RootState) => state.common.notifications.toArray()
  const settled = () => jest.advanceTimersByTimeAsync(600)

  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  async function openFull() {
    const device = memoryStores()
    const app = await open(device)
    app.store.dispatch(signIn('u1'))
    await app.flush()
    const set = jest.spyOn(device.stores.keyValueStore, 'set')
    set.mockRejectedValue(new Error('database or disk is full'))
    return { ...app, set }
  }

  test('is announced once for each request that could not be stored', async () => {
    const { store, set } = await openFull()
    store.dispatch(success(userActions.SET_USER, { user: { id: 'u1' } }))
    await settled()
    expect(toasts(store.getState())).toEqual([])

    store.dispatch(lead('a'))
    await settled()
    const [toast, ...others] = toasts(store.getState())
    expect([toast?.description, others]).toEqual([expect.stringContaining('not be saved'), []])

    // Its removal changes the store too, and begins another try.
    if (toast) store.dispatch(removeNotification(toast))
    const tries = set.mock.calls.length
    await settled()
    expect(set.mock.calls.length).toBeGreaterThan(tries)
    expect(toasts(store.getState())).toEqual([])
  })

  test('is announced once when a reset could not be stored', async () => {
    const device = memoryStores()
    const { store, actions, persistence } = createAppStore(device.stores)
    await persistence.restored
    const tasks = createTaskRunner(store, persistence.flush)
    for (const list of [resetSagas, toastSagas]) tasks.run(list)
    tasks.listenTo(actions)
    store.dispatch(signIn('u1'))
    await persistence.flush()
    jest.spyOn(device.stores.keyValueStore, 'set').mockRejectedValue(new Error('full'))
    store.dispatch(request(storeActions.RESET_STORE, undefined))
    store.dispatch(success(authActions.CLEAR_AUTH, { localRefreshToken: 'r' }))
    await settled()
    expect(toasts(store.getState()).map(({ description }) => description)).toEqual([
      expect.stringContaining('not be removed'),
    ])
  })
})

describe('unreadable records', () => {
  const names = Object.keys(persisted).filter((name) => name in slices)
  const kept = 'navigation'

  /** Texts as a broken device could give them back: cut, mixed up, or of another kind. */
  function* broken(good: string) {
    yield* [
      '',
      'null',
      '[]',
      '1',
      '"text"',
      '{}',
      '{"state":null}',
      '{"state":[]}',
      '<html>',
      '\u0000',
    ]
    for (let cut = 1; cut < good.length; cut += Math.ceil(good.length / 12))
      yield good.slice(0, cut)
    const { state } = JSON.parse(good)
    for (const field of Object.keys(state))
      for (const value of [null, 0, 'x', true, [], [null], {}, { a: [1] }])
        yield JSON.stringify({ owner: 'u1', state: { ...state, [field]: value } })
  }

  test.each(names)('of the slice %s leave the other slices alone', async (name) => {
    const device = memoryStores()
    const first = await open(device)
    first.store.dispatch(signIn('u1'))
    first.store.dispatch(lead('a'))
    first.store.dispatch({ type: 'LOG_PAGE_VIEW', params: { route: 'HomePage' } } as never)
    first.store.dispatch({
      type: 'SET_PERMISSION',
      permission: 'camera',
      status: 'granted',
    } as never)
    await first.flush()
    const good = new Map(device.records)
    const fields = Object.keys(first.store.getState()[name as 'auth'].toObject())

    for (const text of broken(good.get(`root.${name}`) ?? '')) {
      device.secrets.clear()
      device.records.set(`root.${name}`, text)
      const { store, flush } = await open(device)
      const state = store.getState()
      expect(Object.keys(state[name as 'auth'].toObject())).toEqual(fields)
      expect(selectSendableItems(state).size).toBeLessThan(2)
      if (name !== kept) expect(state.navigation.visited).toEqual({ HomePage: true })
      store.dispatch(lead('b'))
      store.dispatch(signIn('u1'))
      await flush()
      for (const [key, value] of good) device.records.set(key, value)
    }
  })

  test('leave the stored state untouched when nothing can be read', async () => {
    const device = memoryStores()
    const first = await open(device)
    first.store.dispatch(signIn('u1'))
    first.store.dispatch(success(userActions.SET_USER, { user: { id: 'u1' } }))
    await first.flush()
    const refuse = () => Promise.reject(new Error('locked'))
    const { secureStore } = device.stores
    const locked = {
      ...device,
      stores: { ...device.stores, secureStore: { ...secureStore, get: refuse } },
    }
    const { store, flush } = await open(locked)
    expect(store.getState().auth.token).toBeNull()
    await flush()

    const state = (await open(device)).store.getState()
    expect(state.auth.token).toBe(first.store.getState().auth.token)
    expect(state.user.loggedInUser).toEqual({ id: 'u1' })
  })
})
