import { call, fork, select, take } from 'typed-redux-saga'
import { selectSessionUserId } from '#/core/auth/selectors'
import { removeChatCache } from '#/core/cache/tasks'
import { selectQueuedFileNames } from '#/core/offline/selectors'
import { clearQueries, fetchMissingQueries } from '#/core/queries/tasks'
import { reporter } from '#/core/reporting/reporter'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { storeActions } from '#/core/store/actions'
import { idle } from '#/core/utils/whenIdle'
import { files } from '#/platform/files'

/**
 * Removes the query cache, the chat cache and the files of a user who signs out, deletes the account or is
 * followed by another one: their keys and names often don't hold a user's id, so the next user would see
 * them. Files that are still to be sent stay.
 */
export function* personalDataSagas(): SagaGenerator {
  let user = yield* select(selectSessionUserId)
  while (true) {
    const { type } = yield* take('*')
    const next = yield* select(selectSessionUserId)
    const hasLeft = (user !== null && user !== next) || type === storeActions.RESET_STORE
    user = next
    if (!hasLeft) continue
    clearQueries()
    const queued = yield* select(selectQueuedFileNames)
    yield* fork(attempt, () => files.clear(queued))
    yield* fork(attempt, removeChatCache)
    yield* fork(function* () {
      // By then the screens of the last user are closed, and the others are drawn for the next.
      yield* call(idle)
      yield* call(fetchMissingQueries)
    })
  }
}

async function attempt(removal: () => Promise<void>) {
  await removal().catch((error: unknown) => reporter.captureException(error))
}
