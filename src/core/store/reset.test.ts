import { auth } from '#/core/auth/slice'
import { common } from '#/core/common/slice'
import { createStore } from '#/core/store/createStore'
import { resetSagas, resetStore } from '#/core/store/reset'

test('an emptied state is on the device at once', () => {
  const flush = jest.fn(async () => undefined)
  const { store, tasks } = createStore({ auth, common })
  tasks.flushWith(flush)
  tasks.run(resetSagas)
  store.dispatch(resetStore.request())
  expect(flush).toHaveBeenCalledTimes(1)
})
