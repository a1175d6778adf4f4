/*
 * Runs the toast sagas on a test store with fake timers and compares what the selector shows,
 * newest first. The first tests cover reading time, the words taken from an error, repeated
 * failures and failures without a network. The last group sends real requests through `AsyncSaga`
 * to check when a later success takes a failure's toast away.
 */
import { delay, put } from 'typed-redux-saga'
import {
  addError,
  commonActions,
  notificationAction,
  removeNotification,
} from '#/core/common/actions'
import { selectNotifications } from '#/core/common/selectors'
import { toastSagas } from '#/core/common/toasts'
import { HttpFailure } from '#/core/http/HttpFailure'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest } from '#/core/requests/register'
import { type RequestMeta, request } from '#/core/requests/request'
import { requestType } from '#/core/requests/requestType'
import { SagaError } from '#/core/requests/SagaError'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { startStore } from '#/testing/store'

// Reading times and delayed requests run on timers, so the tests move the clock themselves instead
// of waiting.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

function start() {
  const { store } = startStore({}, toastSagas)
  const shown = () =>
    selectNotifications(store.getState()).map(({ title, description }) => [title, description])
  return { store, shown }
}

test('toasts are removed in order, each after its reading time', async () => {
  const { store, shown } = start()
  // Two words are shown for 2 × 400 + 1000 = 1800 ms, one word for 1400 ms.
  const [a, b, c] = ['one two', 'three', 'four'].map((description, index) =>
    notificationAction({ id: `${index}`, type: 'positive', description }),
  )
  for (const toast of [a, b, c]) if (toast) store.dispatch(toast)
  await jest.advanceTimersByTimeAsync(1000)
  // Dismissing another toast doesn't restart the timer.
  if (b) store.dispatch(removeNotification(b.notification))
  // At 1799 ms the first toast is still there, with the third; the second was dismissed at 1000
  // ms.
  await jest.advanceTimersByTimeAsync(799)
  expect(shown()).toHaveLength(2)
  await jest.advanceTimersByTimeAsync(1)
  expect(shown()).toEqual([[undefined, 'four']])
  // The third toast's 1400 ms began only when the first one went, at 1800 ms.
  await jest.advanceTimersByTimeAsync(1400)
  expect(shown()).toEqual([])
})

test.each<[string, unknown, [string | undefined, string]]>([
  ['a text', 'Went wrong', [undefined, 'Went wrong']],
  ['an error', new Error('Went wrong'), [undefined, 'Went wrong']],
  ['an error with a title', new SagaError({ title: 'Oh', message: 'no' }), ['Oh', 'no']],
  ['a title alone', new SagaError({ title: 'Oh' }), ['Oh', 'Error']],
  ['no answer', new HttpFailure('x'), [undefined, 'Network Error']],
  ['nothing', undefined, [undefined, 'Error']],
])('shows %s once while its toast is visible, and again later', async (_, error, words) => {
  const { store, shown } = start()
  const fail = (id: string, global = true) => store.dispatch(addError({ id, global, error }))
  // An error that isn't global gives no toast.
  fail('A', false)
  expect(shown()).toEqual([])
  fail('A')
  // The same words from another request add no second toast while the first is visible.
  fail('B')
  expect(shown()).toEqual([words])
  // Runs the one timer that waits, the reading time of the toast.
  await jest.runOnlyPendingTimersAsync()
  expect(shown()).toEqual([])
  fail('B')
  expect(shown()).toEqual([words])
})

test('two different failures of one request are both shown', () => {
  const { store, shown } = start()
  for (const error of ['first', 'second'])
    store.dispatch(addError({ id: 'A', global: true, error }))
  expect(shown()).toEqual([
    [undefined, 'second'],
    [undefined, 'first'],
  ])
})

test('without a network only the latest failure is shown, beside other toasts', () => {
  const { store, shown } = start()
  store.dispatch({ type: commonActions.OFFLINE })
  store.dispatch(notificationAction({ id: 'A', type: 'positive', description: 'done' }))
  // The number is how many toasts are visible just before each failure. B finds one and says "B
  // 1". The first C finds two, says "C 2" and takes B's place. The second C finds two again, so
  // its words are the same and it is dropped.
  for (const id of ['B', 'C', 'C'])
    store.dispatch(addError({ id, global: true, error: `${id} ${shown().length}` }))
  expect(shown()).toEqual([
    [undefined, 'C 2'],
    [undefined, 'done'],
  ])
})

describe('the toast of a failed request', () => {
  const SAVE = requestType<{ ms?: number; fails?: boolean }>('SAVE')
  // Built once, so it has the same id each time it is put. It carries no `failureOf`, yet the test
  // expects it to go just as the toast of an error does.
  const notSaved = notificationAction({ type: 'negative', description: 'Not saved' })

  function startSaving(handler: (save: AsyncSaga<{ ms?: number; fails?: boolean }>) => unknown) {
    const save = new AsyncSaga(SAVE, function* ({ params: { ms = 0, fails } }): SagaGenerator {
      yield* delay(ms)
      if (fails) throw new Error('500')
      yield* put(save.success())
    })
    handler(save)
    const { store } = startStore({}, toastSagas, () => everyRequest(save))
    return {
      store,
      shown: () => selectNotifications(store.getState()).map(({ description }) => description),
      async send(params: { ms?: number; fails?: boolean }, meta?: RequestMeta) {
        store.dispatch(request(SAVE, params, meta))
        // Lets the saga run up to its first real wait: a request with `ms` 0 ends here, while one
        // with 600 goes on in the background.
        await jest.advanceTimersByTimeAsync(0)
      },
    }
  }

  test.each<[string, Parameters<typeof startSaving>[0]]>([
    ['of its error', (save) => save.catchWith('Not saved')],
    ['of its own', (save) => save.catch(() => put(notSaved) as never)],
  ])('%s goes when a later try succeeds', async (_, handler) => {
    const { shown, send } = startSaving(handler)
    // Begins before the failure and ends well after it, so its success is no second try and has to
    // leave the toast alone.
    await send({ ms: 600 })
    await send({ fails: true })
    // Nobody has reacted to the failure yet: these save something else.
    await send({})
    // The slow save succeeds now. The toast's two words give it 1800 ms, so its own timer can't
    // have removed it yet.
    await jest.advanceTimersByTimeAsync(600)
    expect(shown()).toEqual(['Not saved'])
    // This try begins 600 ms after the failure, past the 500 ms that count as time to react.
    await send({})
    expect(shown()).toEqual([])
  })

  test('is left out without a network when nobody started the request by hand', async () => {
    const { store, shown, send } = startSaving((save) => save.catchWith('Not saved'))
    await send({ fails: true }, { quietOffline: true })
    expect(shown()).toEqual(['Not saved'])
    // Lets the first toast run out, so that the empty list below can't be due to anything but the
    // missing network.
    await jest.runOnlyPendingTimersAsync()
    store.dispatch({ type: commonActions.OFFLINE })
    await send({ fails: true }, { quietOffline: true })
    expect(shown()).toEqual([])
    // Only the toast is left out; the error is still stored under the request's type.
    expect(store.getState().common.errors.get(SAVE)).toBe('Not saved')
  })
})
