import { call, fork, select, take } from 'typed-redux-saga'
import { selectSessionUserId } from '#/core/auth/selectors'
import { commonActions } from '#/core/common/actions'
import { queryClient } from '#/core/queries/queries'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { storeActions } from '#/core/store/actions'
import { idle } from '#/core/utils/whenIdle'

/** Also discards the answers of requests that are still running. */
export function clearQueries() {
  queryClient.getMutationCache().clear()
  queryClient.removeQueries({ type: 'inactive' })
  // A removed query would stay on the screens that show it.
  for (const query of queryClient.getQueryCache().getAll()) query.reset()
}

/** What mounted screens show and isn't being fetched yet. */
const fetchMissing = () =>
  queryClient.refetchQueries(
    { type: 'active', predicate: ({ state }) => state.data === undefined },
    { cancelRefetch: false },
  )

/** Keeps what was read for one user from the next: many keys don't hold a user's id. */
function* clearOnUserChange(): SagaGenerator {
  let user = yield* select(selectSessionUserId)
  while (true) {
    const { type } = yield* take('*')
    const next = yield* select(selectSessionUserId)
    if (next === user && type !== storeActions.RESET_STORE) continue
    user = next
    clearQueries()
    // By then the screens of the last user are closed, and the others are drawn for the next.
    yield* fork(function* () {
      yield* call(idle)
      yield* call(fetchMissing)
    })
  }
}

function* refetchWhenOnline(): SagaGenerator {
  while (true) {
    yield* take(commonActions.OFFLINE)
    yield* take(commonActions.ONLINE)
    void queryClient.refetchQueries({ type: 'active', stale: true })
  }
}

export function* querySagas(): SagaGenerator {
  yield* fork(clearOnUserChange)
  yield* fork(refetchWhenOnline)
}
