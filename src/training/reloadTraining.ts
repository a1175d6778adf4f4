import { put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { selectSessionUserId } from '#/core/auth/selectors'
import { responseStatus } from '#/core/http/HttpFailure'
import { refetchIfStale } from '#/core/requests/refetchIfStale'
import { action } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { Training } from '#/training/records'
import { awaitingTrainingActions } from '#/training/requests'
import { selectSavedProgress } from '#/training/selectors'

/**
 * Reads the signed-in user's training record again. Run this before a save that sends a whole list of it:
 * a list made from what this phone last read would undo what another phone has saved since. Fails when the
 * record can't be read.
 */
export function* reloadTraining(): SagaGenerator {
  const id = yield* select(selectSessionUserId)
  if (!id) return
  const record = yield* refetchIfStale(selectSavedProgress, () => readTrainingRecord(id))
  yield* put(action(awaitingTrainingActions.RECORD_READ, { record }))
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
