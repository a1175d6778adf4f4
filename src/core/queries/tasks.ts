import { take, takeEvery } from 'typed-redux-saga'
import { authActions } from '#/core/auth/actions'
import { commonActions } from '#/core/common/actions'
import { responseStatus } from '#/core/http/HttpFailure'
import { onlineManager, queryClient } from '#/core/queries/queries'
import { successType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/** Also discards the answers of requests that are still running. */
export function clearQueries() {
  queryClient.getMutationCache().clear()
  queryClient.removeQueries({ type: 'inactive' })
  // A removed query would stay on the screens that show it.
  for (const query of queryClient.getQueryCache().getAll()) query.reset()
}

/** Fetches what mounted screens show, unless it is there or being fetched. */
export const fetchMissingQueries = () =>
  queryClient.refetchQueries(
    { type: 'active', predicate: ({ state }) => state.data === undefined },
    { cancelRefetch: false },
  )

/** A screen that opens right after the app was resumed can still send the expired token. */
const refetchUnauthorized = () =>
  void queryClient.refetchQueries({
    type: 'active',
    predicate: ({ state }) => responseStatus(state.error) === 401,
  })

/** Repeats the queries of mounted screens that failed without a network or with an expired token. */
export function* querySagas(): SagaGenerator {
  yield* takeEvery(successType(authActions.REFRESH_TOKEN), refetchUnauthorized)
  while (true) {
    yield* take(commonActions.OFFLINE)
    onlineManager.setOnline(false)
    yield* take(commonActions.ONLINE)
    onlineManager.setOnline(true)
    void queryClient.refetchQueries({ type: 'active', stale: true })
  }
}
