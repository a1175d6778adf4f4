import { call, getContext } from 'typed-redux-saga'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { storeActions } from '#/core/store/actions'
import { FLUSH, type Flush } from '#/core/store/taskRunner'

/** Runs after the reducers have reset the store; writes the empty state to the device at once. */
export const resetStore = new AsyncSaga(storeActions.RESET_STORE, function* (): SagaGenerator {
  const flush = yield* getContext<Flush | undefined>(FLUSH)
  if (flush) yield* call(flush)
}).catchWith('Your data could not be removed from this device. Free up some storage and try again.')

export function* resetSagas(): SagaGenerator {
  yield* latestRequest(resetStore)
}
