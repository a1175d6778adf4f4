import { applyMiddleware, combineReducers, legacy_createStore } from 'redux'
import createSagaMiddleware from 'redux-saga'
import { put, takeEvery, takeLatest } from 'typed-redux-saga'
import { authActions } from '#/core/auth/actions'
import { auth } from '#/core/auth/slice'
import { common } from '#/core/common/slice'
import { config } from '#/core/config/config'
import { HttpFailure } from '#/core/http/HttpFailure'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { requestType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { Task } from '#/core/requests/Task'

type Watch = typeof takeEvery

const token = (secondsLeft: number) =>
  `head.${btoa(JSON.stringify({ id: 'u1', exp: Date.now() / 1000 + secondsLeft }))}.sign`

const refused = () => new HttpFailure(`${config.urls.apiUrl}/x`, { status: 401, data: {} })

function start(...tasks: [AsyncSaga<never, never> | AsyncSaga, Watch][]) {
  const sagas = createSagaMiddleware()
  const store = legacy_createStore(combineReducers({ auth, common }), applyMiddleware(sagas))
  sagas.run(function* () {
    for (const [task, watch] of tasks) yield* watch(task.REQUEST, task.saga as never)
  })
  const run = <T>(body: () => Task<T>) => sagas.run(body).toPromise() as Promise<T>
  return { store, run }
}

const load = requestType<number, number>('LOAD')

describe.each([
  ['every request', takeEvery],
  ['only the latest', takeLatest],
] as [string, Watch][])('a refused request, taking %s', (_, watch) => {
  test('renews the access token once and answers who waits with the repeat', async () => {
    let renewals = 0
    const refresh = new AsyncSaga(authActions.REFRESH_TOKEN, function* (): Task {
      renewals++
      yield* put(refresh.success({ token: token(60) }))
    })
    let tries = 0
    const task = new AsyncSaga(load, function* ({ params }): Task {
      tries++
      if (tries === 1) throw refused()
      yield* put(task.success(params * 2))
    })
    const { store, run } = start([task as never, watch], [refresh as never, takeLatest])
    store.dispatch({
      type: 'LOGIN_LOCAL_SUCCESS',
      payload: { token: token(-5), refreshToken: token(500) },
    })
    const outcome = await run(() => runAsyncSaga(load, 21))
    expect(outcome.success?.payload).toBe(42)
    expect([renewals, tries]).toEqual([1, 2])
    expect(store.getState().common.loads.size).toBe(0)
  })
})
