import {
  addError,
  commonActions,
  notificationAction,
  removeNotification,
} from '#/core/common/actions'
import { selectNotifications } from '#/core/common/selectors'
import { toastSagas } from '#/core/common/toasts'
import { HttpFailure } from '#/core/http/HttpFailure'
import { SagaError } from '#/core/requests/SagaError'
import { startStore } from '#/testing/store'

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
  const [a, b, c] = ['one two', 'three', 'four'].map((description, index) =>
    notificationAction({ id: `${index}`, type: 'positive', description }),
  )
  for (const toast of [a, b, c]) if (toast) store.dispatch(toast)
  await jest.advanceTimersByTimeAsync(1000)
  // Dismissing another toast doesn't restart the timer.
  if (b) store.dispatch(removeNotification(b.notification))
  await jest.advanceTimersByTimeAsync(799)
  expect(shown()).toHaveLength(2)
  await jest.advanceTimersByTimeAsync(1)
  expect(shown()).toEqual([[undefined, 'four']])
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
  fail('A', false)
  expect(shown()).toEqual([])
  fail('A')
  fail('B')
  expect(shown()).toEqual([words])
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
  for (const id of ['B', 'C', 'C'])
    store.dispatch(addError({ id, global: true, error: `${id} ${shown().length}` }))
  expect(shown()).toEqual([
    [undefined, 'C 2'],
    [undefined, 'done'],
  ])
})
