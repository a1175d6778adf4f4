import type { Saga } from 'redux-saga'
import { takeEvery } from 'typed-redux-saga'
import { createAppStore } from '#/app/createAppStore'
import { foregroundSagas } from '#/app/foreground'
import { pollingSagas } from '#/app/polling'
import { rootSaga } from '#/app/rootSaga'
import { startupSagas } from '#/app/startup'
import { authActions } from '#/core/auth/actions'
import { addError, commonActions, removeError } from '#/core/common/actions'
import { HttpFailure } from '#/core/http/HttpFailure'
import { NavigationService } from '#/core/navigation/NavigationService'
import { reporter } from '#/core/reporting/reporter'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { requestType } from '#/core/requests/requestType'
import { createTaskRunner } from '#/core/store/taskRunner'
import { versionCheckStore } from '#/core/versions/slice'
import { notificationActions } from '#/messaging/notifications/slice'
import { messageActions } from '#/messaging/requests'
import { message } from '#/messaging/slice'
import { lifecycle } from '#/platform/lifecycle'
import { userActions } from '#/profile/requests'
import { userConnectionActions } from '#/recruiters/connections/requests'
import { memoryStores } from '#/testing/memoryStores'
import { startStore } from '#/testing/store'
import { token } from '#/testing/token'

const { APP_BROUGHT_TO_FOREGROUND } = commonActions
const { INITIATE_GET_CONNECTIONS } = userConnectionActions

const report = jest.spyOn(reporter, 'captureException').mockImplementation(() => {})

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const types = (actions: { type: string }[]) => actions.map(({ type }) => type)

test('reports a list that crashes at its start, and runs the others', () => {
  const received = jest.fn()
  const failure = new Error('no such list')
  const { store, actions } = startStore({}, () =>
    rootSaga([
      () => {
        throw failure
      },
      function* () {
        yield* takeEvery('CALL', received)
      },
    ]),
  )
  store.dispatch({ type: 'CALL' })
  expect(report).toHaveBeenCalledWith(failure)
  expect(received).toHaveBeenCalledTimes(1)
  expect(types(actions)).toContain('ROOT_FAILURE')
})

test('pauses between lists that start slowly, so that touches are handled', async () => {
  const events: string[] = []
  const slow = (name: string) =>
    function* () {
      events.push(name)
      jest.setSystemTime(Date.now() + 5)
      yield* takeEvery('CALL', () => void events.push(`${name} called`))
    }
  const tasks = createTaskRunner(createAppStore(memoryStores().stores).store)
  setTimeout(() => events.push('touch'))
  const start = tasks.run(rootSaga, ['a', 'b', 'c'].map(slow)).toPromise()
  await jest.advanceTimersByTimeAsync(1)
  await start
  expect(events).toEqual(['a', 'b', 'touch', 'c'])
})

test('restarts a list that crashed on an action', async () => {
  const received = jest.fn().mockImplementationOnce(() => {
    throw new Error('odd action')
  })
  const { store } = startStore({}, () =>
    rootSaga([
      function* () {
        yield* takeEvery('CALL', received)
      },
    ]),
  )
  await jest.advanceTimersByTimeAsync(5000)
  store.dispatch({ type: 'CALL' })
  await jest.advanceTimersByTimeAsync(1)
  store.dispatch({ type: 'CALL' })
  expect(received).toHaveBeenCalledTimes(2)
})

const renewal = ['REFRESH_TOKEN', 'GET_FEATURE_TOGGLES']

test.each([
  ['before it', false, renewal],
  ['after it', true, renewal],
  ['before it and the home page sends INIT_AUTH', false, []],
])('renews the session after the restore, when the sagas start %s', async (_, isLate, renewed) => {
  const { store, actions, persistence } = createAppStore(memoryStores().stores)
  if (!renewed.length)
    store.dispatch({ type: 'LOGIN_LOCAL_SUCCESS', payload: { refreshToken: token(60) } } as never)
  if (isLate) await persistence.restored
  const received: string[] = []
  const tasks = createTaskRunner(store)
  tasks.run(function* () {
    yield* takeEvery('*', ({ type }) => void received.push(type))
  })
  tasks.run(startupSagas as Saga)
  tasks.listenTo(actions)
  expect(received.includes('REFRESH_TOKEN')).toBe(isLate)
  await persistence.restored
  expect(received.filter((type) => type !== 'LOGIN_LOCAL_SUCCESS')).toEqual([
    'RUN_STARTUP_SAGA',
    'COMMON_ADD_LOAD',
    'persist/REHYDRATE',
    'GET_NEW_REFRESH_TOKEN',
    ...renewed,
    'GET_VERSION_CHECKS',
    'RUN_STARTUP_SAGA_SUCCESS',
    'COMMON_REMOVE_LOAD',
  ])
  expect(store.getState().common.globalLoads.size).toBe(0)
})

test.each([
  ['a start that failed', true, 'INIT_AUTH', ['GET_VERSION_CHECKS', 'INIT_AUTH']],
  ['a start without a network', true, 'GET_FEATURE_TOGGLES', ['GET_VERSION_CHECKS', 'INIT_AUTH']],
  [
    "a guest's features",
    false,
    'GET_FEATURE_TOGGLES',
    ['GET_VERSION_CHECKS', 'GET_FEATURE_TOGGLES'],
  ],
  ['the versions alone', true, 'GET_CONNECTIONS', ['GET_VERSION_CHECKS']],
])('retries %s on reconnect', (_, isSignedIn, id, expected) => {
  const { store, actions } = startStore({ versionCheckStore }, startupSagas)
  const payload = { refreshToken: token(60) }
  if (isSignedIn) store.dispatch({ type: 'LOGIN_LOCAL_SUCCESS', payload })
  store.dispatch(addError({ id, global: false, error: 'Network Error' }))
  const goOnline = () => {
    actions.length = 0
    for (const type of ['COMMON_OFFLINE', 'COMMON_ONLINE']) store.dispatch({ type })
    return types(actions).slice(2)
  }
  expect(goOnline()).toEqual(expected)
  store.dispatch({ type: 'GET_VERSION_CHECKS_SUCCESS', payload: { minimumVersion: '1.0.0' } })
  store.dispatch(removeError(id))
  expect(goOnline()).toEqual([])
})

describe('returning to the foreground', () => {
  const loads: string[] = [
    userActions.GET_LOGGED_IN_USER,
    messageActions.INITIALIZE_MESSAGES,
    INITIATE_GET_CONNECTIONS,
    notificationActions.GET_NOTIFICATIONS,
  ]

  function start() {
    const refresh = new AsyncSaga(authActions.REFRESH_TOKEN, () => {
      throw new HttpFailure('')
    })
    const tasks = [
      refresh,
      ...loads.map((type) => new AsyncSaga(requestType(type), function* () {})),
    ]
    const started = startStore({}, foregroundSagas, () => latestRequest(...tasks))
    const returnToApp = async () => {
      started.store.dispatch(request(APP_BROUGHT_TO_FOREGROUND, undefined, noLoadingOverlay))
      await jest.advanceTimersByTimeAsync(0)
    }
    const signIn = () =>
      started.store.dispatch({
        type: 'LOGIN_LOCAL_SUCCESS',
        payload: { token: token(60) },
      } as never)
    return { ...started, returnToApp, signIn }
  }

  test('does not wait for a missing network, and shows no error', async () => {
    const { actions, returnToApp, signIn } = start()
    await returnToApp()
    signIn()
    await returnToApp()
    expect(types(actions)).toEqual(expect.arrayContaining(loads))
    expect(actions.filter((action) => 'global' in action && action.global)).toEqual([])
  })

  test('reloads in order on reconnect after an offline return', async () => {
    const { store, actions, returnToApp, signIn } = start()
    signIn()
    store.dispatch({ type: commonActions.OFFLINE })
    await returnToApp()
    expect(types(actions)).not.toContain(loads[0])
    store.dispatch({ type: commonActions.ONLINE })
    await jest.advanceTimersByTimeAsync(0)
    expect(types(actions).filter((type) => loads.includes(type))).toEqual(loads)
  })

  test('reloads on reconnect when the phone notices a lost network late', async () => {
    const { store, actions, returnToApp, signIn } = start()
    signIn()
    await returnToApp()
    store.dispatch({ type: commonActions.OFFLINE })
    actions.length = 0
    store.dispatch({ type: commonActions.ONLINE })
    await jest.advanceTimersByTimeAsync(0)
    expect(types(actions)).toEqual(expect.arrayContaining(loads))
  })
})

test.each<[string, 'active' | 'background', number, number]>([
  ['a signed-in user', 'active', 600, 3],
  ['no one in the background', 'background', 600, 0],
  ['no one with an expired access token', 'active', -1, 0],
])('polls for %s', async (_, state, secondsLeft, times) => {
  jest.spyOn(lifecycle, 'state').mockReturnValue(state)
  const { store, actions } = startStore({ message }, pollingSagas)
  store.dispatch({ type: 'LOGIN_LOCAL_SUCCESS', payload: { token: token(secondsLeft) } } as never)
  await jest.advanceTimersByTimeAsync(95_000)
  for (const type of ['GET_CONNECTIONS', 'GET_LATEST_MESSAGES'])
    expect(types(actions).filter((one) => one === type)).toHaveLength(times)
})

test('polls a failing service less and less often, and an unreachable one not at all', async () => {
  jest.spyOn(lifecycle, 'state').mockReturnValue('active')
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  const failing = new AsyncSaga(messageActions.GET_LATEST_MESSAGES, function* () {
    throw new Error('Not today')
  })
  const { store, actions } = startStore({ message }, pollingSagas, () => latestRequest(failing))
  store.dispatch({ type: 'LOGIN_LOCAL_SUCCESS', payload: { token: token(9000) } } as never)
  const polled = async (seconds: number) => {
    actions.length = 0
    await jest.advanceTimersByTimeAsync(seconds * 1000)
    return types(actions).filter((type) => type === failing.REQUEST).length
  }
  // After 30, 90 and 210 seconds.
  expect(await polled(215)).toBe(3)
  store.dispatch({ type: commonActions.OFFLINE })
  expect(await polled(600)).toBe(0)
  store.dispatch({ type: commonActions.ONLINE })
  expect(await polled(480)).toBeGreaterThan(0)
})

test('loads a chat again whose first page could not be loaded, then what is new in it while it is seen', async () => {
  jest.spyOn(lifecycle, 'state').mockReturnValue('active')
  const show = (name: string, params?: object) =>
    jest
      .spyOn(NavigationService, 'getCurrentRoute')
      .mockReturnValue({ key: name, name, params } as never)
  const failing = new AsyncSaga(messageActions.GET_CHAT, function* () {
    throw new Error('Not today')
  })
  const { store, actions } = startStore({ message }, pollingSagas, () => latestRequest(failing))
  const chat = { id: 'r1', type: 'CHATROOM' } as const
  const polled = async () => {
    actions.length = 0
    await jest.advanceTimersByTimeAsync(25_000)
    return [...new Set(types(actions).filter((type) => /^GET_CHAT(_POLLING)?$/.test(type)))]
  }
  store.dispatch(request(failing.REQUEST, { ...chat, initial: true }))
  show('SendMessagePage', { chatId: 'r1' })
  expect(await polled()).toEqual(['GET_CHAT'])
  const page = { ...chat, messages: [], users: [], isNextPage: false }
  store.dispatch(failing.success(page))
  expect(await polled()).toEqual(['GET_CHAT_POLLING'])
  // Polling would mark messages as read that nobody sees.
  show('HomePage')
  expect(await polled()).toEqual([])
})
