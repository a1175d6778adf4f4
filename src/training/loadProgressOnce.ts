import { put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { authUserIdSelector } from '#/core/auth/selectors'
import { successType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { progressOf } from '#/training/records'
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
  const { data } = yield* ApiService.getUserTraining(id)
  const payload = progressOf(data.data ?? null)
  yield* put({ type: successType(awaitingTrainingActions.INITIALIZE_STATE), payload })
}
