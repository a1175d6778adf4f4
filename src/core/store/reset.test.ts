import { auth } from '#/core/auth/slice'
import { common } from '#/core/common/slice'
import { createStore } from '#/core/store/createStore'
import { resetSagas, resetStore } from '#/core/store/reset'
import { createTaskRunner } from '#/core/store/taskRunner'

test('a reset is written to the device at once', () => {
  const flush = jest.fn(async () => undefined)
  const { store, actions } = createStore({ auth, common })
  const tasks = createTaskRunner(store, flush)
  tasks.run(resetSagas)
  tasks.listenTo(actions)
  store.dispatch(resetStore.request())
  expect(flush).toHaveBeenCalledTimes(1)
})
