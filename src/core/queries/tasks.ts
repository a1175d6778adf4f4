import { take } from 'typed-redux-saga'
import { commonActions } from '#/core/common/actions'
import { onlineManager, queryClient } from '#/core/queries/queries'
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

/** Repeats the queries of mounted screens that failed without a network. */
export function* querySagas(): SagaGenerator {
  while (true) {
    yield* take(commonActions.OFFLINE)
    onlineManager.setOnline(false)
    yield* take(commonActions.ONLINE)
    onlineManager.setOnline(true)
    void queryClient.refetchQueries({ type: 'active', stale: true })
  }
}
