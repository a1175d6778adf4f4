import { call, fork, select, take } from 'typed-redux-saga'
import { selectSessionUserId } from '#/core/auth/selectors'
import { clearQueries, fetchMissingQueries } from '#/core/queries/tasks'
import { reporter } from '#/core/reporting/reporter'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { storeActions } from '#/core/store/actions'
import { idle } from '#/core/utils/whenIdle'
import { files } from '#/platform/files'

/**
 * Removes the query cache and the files of a user who signs out, deletes the account or is followed by
 * another one. Their keys and names often don't hold a user's id, so the next user would see them.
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
    yield* fork(clearFiles)
    yield* fork(function* () {
      // By then the screens of the last user are closed, and the others are drawn for the next.
      yield* call(idle)
      yield* call(fetchMissingQueries)
    })
  }
}

async function clearFiles() {
  await files.clear().catch((error: unknown) => reporter.captureException(error))
}
