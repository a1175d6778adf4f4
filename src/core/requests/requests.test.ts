import { all, call, delay, fork, put, spawn, takeEvery, takeLatest } from 'typed-redux-saga'
import { authActions } from '#/core/auth/actions'
import { type AddErrorAction, addLoad, commonActions } from '#/core/common/actions'
import { config } from '#/core/config/config'
import { HttpFailure } from '#/core/http/HttpFailure'
import { reporter } from '#/core/reporting/reporter'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest } from '#/core/requests/register'
import { type RequestMeta, request } from '#/core/requests/request'
import { type Action, requestType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { TaskBody } from '#/core/requests/SafeSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { startStore } from '#/testing/store'
import { token } from '#/testing/token'

const failure = (status: number, url = `${config.urls.apiUrl}/x`) =>
  new HttpFailure(url, { status, data: {} })

beforeEach(() => {
  jest.replaceProperty(config.urls, 'apiUrl', 'https://backend.test')
})

const failing =
  (make: () => Error): TaskBody<number> =>
  () =>
    call(() => Promise.reject(make()))

const DOUBLE = requestType<number, number>('DOUBLE')

/** A store with one request saga, and sagas that refresh the token and sign out. */
function start(
  body: TaskBody<number>,
  {
    watch = takeEvery,
    renewed = 60,
  }: { watch?: typeof takeEvery; renewed?: number | 'refused' } = {},
) {
  const double = new AsyncSaga(DOUBLE, body)
  const renewals = jest.fn()
  const refresh = new AsyncSaga(authActions.REFRESH_TOKEN, function* (): SagaGenerator {
    renewals()
    yield* delay(5)
    if (renewed === 'refused') throw failure(401)
    yield* put(refresh.success({ token: token(renewed) }))
  })
  const clear = new AsyncSaga(authActions.CLEAR_AUTH, function* (): SagaGenerator {
    yield* put(clear.success({}))
  })
  const started = startStore({}, function* () {
    yield* watch(double.REQUEST, double.saga)
    yield* takeLatest(refresh.REQUEST, refresh.saga)
    yield* takeLatest(clear.REQUEST, clear.saga)
  })
  const signIn = (access: number, refreshing = 500) =>
    started.store.dispatch({
      type: 'LOGIN_LOCAL_SUCCESS',
      payload: { token: token(access), refreshToken: token(refreshing) },
    } as Action)
  const errors = () =>
    started.actions.filter(
      (action): action is AddErrorAction => action.type === commonActions.ADD_ERROR,
    )
  const request = (params: number, meta?: RequestMeta) =>
    started.run(() => runAsyncSaga(DOUBLE, params, meta))
  return { ...started, double, renewals, signIn, errors, request }
}

const answer = (value: number) => put({ type: 'DOUBLE_SUCCESS', payload: value * 2 })

describe('runAsyncSaga returns the outcome of its own run', () => {
  test.each<[string, TaskBody<number>]>([
    ['success', ({ params }) => answer(params)],
    ['success in a called saga', ({ params }) => call(() => answer(params))],
    [
      'success in a forked saga',
      ({ params }) =>
        fork(function* () {
          yield* delay(1)
          yield* answer(params)
        }),
    ],
    ['success in one of parallel effects', ({ params }) => all([delay(1), answer(params)])],
  ] as [string, TaskBody<number>][])('%s', async (_, body) => {
    const { request } = start(body)
    expect(await request(21)).toMatchObject({ success: { payload: 42 } })
  })

  test('with parallel runs of the same type', async () => {
    const { request } = start(function* ({ params }): SagaGenerator {
      yield* delay(30 - params)
      if (params === 2) throw new Error('two')
      yield* answer(params)
    })
    const outcomes = await Promise.allSettled([1, 2, 3].map((value) => request(value)))
    expect(outcomes).toMatchObject([
      { value: { success: { payload: 2 } } },
      { reason: new Error('two') },
      { value: { success: { payload: 6 } } },
    ])
  })

  test('or of the run that cancelled it', async () => {
    const { request } = start(
      function* ({ params }): SagaGenerator {
        yield* delay(5)
        yield* answer(params)
      },
      { watch: takeLatest },
    )
    const [first, second] = await Promise.all([request(1), request(2)])
    expect(first).toBe(second)
    expect(second.success?.payload).toBe(4)
  })

  test('also without a success or a handler', async () => {
    const { request, run, store, errors } = start(() => call(() => undefined))
    expect(await request(1)).toEqual({ ended: true })
    expect(await run(() => runAsyncSaga(requestType('UNKNOWN')))).toEqual({ ended: true })
    expect(errors()).toEqual([])
    expect(store.getState().common.loads.size).toBe(0)
  })

  test('errors go through the handlers in order, and are thrown unless shown as toasts', async () => {
    const seen: string[] = []
    const { double, request, errors } = start(failing(() => failure(401, 'https://elsewhere.test')))
    for (const next of ['second', 'last'])
      double.catch((error) => {
        seen.push((error as Error).message)
        throw new Error(next)
      })
    await expect(request(1)).rejects.toThrow('last')
    expect(await request(1, { globalErrors: true })).toMatchObject({ error: { global: true } })
    expect(seen.slice(0, 2)).toEqual(['Something went wrong (401). Please try again.', 'second'])
    expect(errors().map(({ global }) => global)).toEqual([false, true])
  })
})

test.each([
  ['forked', fork, ['slipped', 'slipped']],
  ['spawned', spawn, []],
])('an error in a %s task ends the load and stops no later request', async (_, begin, messages) => {
  const report = jest.spyOn(reporter, 'captureException').mockReturnValue()
  const step = () => Promise.reject(new Error('slipped'))
  const { request, errors, store } = start(function* (): SagaGenerator {
    yield* begin(step)
    yield* delay(2)
  })
  for (const value of [1, 2]) await request(value, { globalErrors: true })
  expect(errors().map(({ error }) => (error as Error).message)).toEqual(messages)
  expect(report).toHaveBeenCalledTimes(2 - messages.length)
  expect(store.getState().common.loads.size).toBe(0)
})

describe.each([
  ['takeEvery', takeEvery],
  ['takeLatest', takeLatest],
] as [string, typeof takeEvery][])('a request that gets a 401, with %s', (_, watch) => {
  test('is repeated with a new token, without an error', async () => {
    let tries = 0
    const { request, signIn, renewals, errors, store } = start(
      function* ({ params }): SagaGenerator {
        if (++tries === 1) throw failure(401)
        yield* answer(params)
      },
      { watch },
    )
    signIn(-5)
    expect(await request(21)).toMatchObject({ success: { payload: 42 } })
    expect([tries, renewals.mock.calls.length, errors().length]).toEqual([2, 1, 0])
    expect(store.getState().common.loads.size).toBe(0)
  })

  test('fails after three repeats when every new token counts as expired', async () => {
    const fail = jest.fn(() => failure(401))
    const { request, signIn } = start(failing(fail), { watch, renewed: -5 })
    signIn(-5)
    await expect(request(1)).rejects.toThrow('401')
    expect(fail).toHaveBeenCalledTimes(4)
  })
})

test('cancelling a saga also stops what follows a request that it delegates to', async () => {
  const inner = new AsyncSaga(DOUBLE, () => delay(5))
  const goesOn = jest.fn()
  const { store } = startStore({}, function* () {
    yield* takeLatest('OUTER', function* () {
      yield* inner.saga(inner.request(1))
      goesOn()
    })
  })
  store.dispatch({ type: 'OUTER' })
  store.dispatch({ type: 'OUTER' })
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect(goesOn).toHaveBeenCalledTimes(1)
})

test('ten parallel 401s cause one token refresh', async () => {
  const refused = new Set<number>()
  const { request, signIn, renewals } = start(function* ({ params }): SagaGenerator {
    yield* delay(1)
    if (!refused.has(params)) {
      refused.add(params)
      throw failure(401)
    }
    yield* answer(params)
  })
  signIn(-5)
  const values = Array.from({ length: 10 }, (_, index) => index)
  const outcomes = await Promise.all(values.map((value) => request(value)))
  expect(outcomes.map(({ success }) => success?.payload)).toEqual(values.map((value) => value * 2))
  expect(renewals).toHaveBeenCalledTimes(1)
})

test('a request with a 401 is not repeated after another user signs in', async () => {
  const fail = jest.fn(() => failure(401))
  const { request, signIn, store } = start(failing(fail))
  signIn(-5)
  store.dispatch(addLoad(authActions.REFRESH_TOKEN))
  const outcome = request(1)
  await new Promise(setImmediate)
  const payload = { token: token(60, { id: 'u2' }) }
  store.dispatch({ type: 'REFRESH_TOKEN_SUCCESS', payload } as Action)
  expect(await outcome).toEqual({ ended: true })
  expect(fail).toHaveBeenCalledTimes(1)
})

test('an expired session signs out once and shows one error for parallel requests', async () => {
  const { request, signIn, errors, actions, store } = start(
    function* (): SagaGenerator {
      yield* delay(1)
      throw failure(401)
    },
    { renewed: 'refused' },
  )
  signIn(-5, -1)
  await Promise.allSettled([1, 2, 3].map((value) => request(value)))
  expect(actions.filter(({ type }) => type === 'CLEAR_AUTH_SUCCESS')).toHaveLength(1)
  const error = { title: 'Invalid Session', message: ' Please log in again.' }
  expect(errors()).toMatchObject([{ global: true, error }])
  expect(store.getState().auth.refreshToken).toBeNull()
})

test('a request runs with the default flags of its saga, under its own', () => {
  const LATE = requestType('LATE')
  const made = request(LATE, undefined, { retryOnFail: true })
  const body = jest.fn(function* () {})
  const late = new AsyncSaga(LATE, body, { globalLoad: false, retryOnFail: false })
  const { store } = startStore({}, () => everyRequest(late))
  store.dispatch(made)
  const meta = expect.objectContaining({ globalLoad: false, retryOnFail: true, globalErrors: true })
  expect(body).toHaveBeenCalledWith(expect.objectContaining({ meta }))
})
