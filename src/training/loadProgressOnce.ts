import { put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { authUserIdSelector } from '#/core/auth/selectors'
import { responseStatus } from '#/core/http/HttpFailure'
import { successType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { progressOf, type Training } from '#/training/records'
import { awaitingTrainingActions } from '#/training/requests'
import { selectIsProgressLoaded } from '#/training/selectors'

/**
 * Run this before a save that sends a whole list of the training record. Unless the record has been
 * read since the app started, it is read now: a list made from what happens to be held would overwrite
 * the saved one. Fails when the record can't be read.
 */
export function* loadProgressOnce(): SagaGenerator {
  const id = yield* select(authUserIdSelector)
  if (!id || (yield* select(selectIsProgressLoaded))) return
  const payload = progressOf(yield* readRecord(id))
  yield* put({ type: successType(awaitingTrainingActions.INITIALIZE_STATE), payload })
}

/** Null for a new account, which has none yet. */
function* readRecord(id: string): SagaGenerator<Training | null> {
  try {
    return (yield* ApiService.getUserTraining(id)).data.data ?? null
  } catch (error) {
    if (responseStatus(error) === 404) return null
    throw error
  }
}
