import { call, takeEvery } from 'typed-redux-saga'
import { authActions } from '#/core/auth/actions'
import { queryClient } from '#/core/queries/queries'
import { successType } from '#/core/requests/requestType'
import type { Task } from '#/core/requests/Task'
import { storeActions } from '#/core/store/actions'

async function forget() {
  // An answer on its way to the last user must not arrive at the next.
  await queryClient.cancelQueries()
  queryClient.clear()
}

/** Nothing of one person is left for the next. */
export function* querySagas(): Task {
  yield* takeEvery([successType(authActions.CLEAR_AUTH), storeActions.RESET_STORE], function* () {
    yield* call(forget)
  })
}
