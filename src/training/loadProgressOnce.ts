import { put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { selectSessionUserId } from '#/core/auth/selectors'
import { responseStatus } from '#/core/http/HttpFailure'
import { refetchIfStale } from '#/core/requests/refetchIfStale'
import { successType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { progressOf, type Training } from '#/training/records'
import { awaitingTrainingActions } from '#/training/requests'
import { selectIsProgressLoaded, selectSavedProgress } from '#/training/selectors'

/**
 * Run this before a save that sends a whole list of the training record. Unless the record has been
 * read since the app started, it is read now: a list made from what happens to be held would overwrite
 * the saved one. Fails when the record can't be read.
 */
export function* loadProgressOnce(): SagaGenerator {
  const id = yield* select(selectSessionUserId)
  if (!id || (yield* select(selectIsProgressLoaded))) return
  const record = yield* refetchIfStale(selectSavedProgress, () => readTrainingRecord(id))
  const payload = progressOf(record)
  yield* put({ type: successType(awaitingTrainingActions.INITIALIZE_STATE), payload })
}

/** Null for a new account, which has none yet. */
export function* readTrainingRecord(id: string): SagaGenerator<Training | null> {
  try {
    return (yield* ApiService.getUserTraining(id)).data.data ?? null
  } catch (error) {
    if (responseStatus(error) === 404) return null
    throw error
  }
}
