import { call, fork, take, takeEvery } from 'typed-redux-saga'
import { authActions } from '#/core/auth/actions'
import { commonActions } from '#/core/common/actions'
import { queryClient } from '#/core/queries/queries'
import { successType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { storeActions } from '#/core/store/actions'

async function forget() {
  // An answer on its way to the last user must not arrive at the next.
  await queryClient.cancelQueries()
  queryClient.clear()
}

/** What the present screen lacks for want of a network comes once there is one. */
function* askAgain(): SagaGenerator {
  while (true) {
    yield* take(commonActions.OFFLINE)
    yield* take(commonActions.ONLINE)
    void queryClient.refetchQueries({ type: 'active', stale: true })
  }
}

/** Nothing of one person is left for the next. */
export function* querySagas(): SagaGenerator {
  yield* takeEvery([successType(authActions.CLEAR_AUTH), storeActions.RESET_STORE], function* () {
    yield* call(forget)
  })
  yield* fork(askAgain)
}
