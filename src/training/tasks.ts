import { put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { authUserIdSelector } from '#/core/auth/selectors'
import { refreshForm } from '#/core/forms/refreshForm'
import { getFormById } from '#/core/forms/registry'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { progressOf, type SavedProgress } from '#/training/records'
import {
  awaitingTrainingActions,
  PACKING_LIST_FORM,
  PERSONAL_FINANCES_FORM,
} from '#/training/requests'
import { selectIsProgressLoaded } from '#/training/selectors'

export const initializeAwaitingTrainingState = new AsyncSaga(
  awaitingTrainingActions.INITIALIZE_STATE,
  function* ({ params }): SagaGenerator {
    yield* restore(params)
  },
)

function* restore(saved: SavedProgress): SagaGenerator {
  refreshChecklist(PACKING_LIST_FORM, saved.packingList)
  refreshChecklist(PERSONAL_FINANCES_FORM, saved.financeList)
  yield* put(initializeAwaitingTrainingState.success(saved))
}

/** What the user has ticked in an open checklist since stays. */
function refreshChecklist(formId: string, ids: readonly string[] | undefined) {
  const form = ids && getFormById<Record<string, boolean>>(formId)
  if (form) refreshForm(form, Object.fromEntries(ids.map((id) => [id, true])))
}

/**
 * Run this before a save that sends a whole list of the training record. Unless the record has been
 * read since sign-in, it is read now: a list made from what happens to be held would overwrite the
 * saved one. Fails when the record can't be read.
 */
export function* loadProgressOnce(): SagaGenerator {
  const id = yield* select(authUserIdSelector)
  if (!id || (yield* select(selectIsProgressLoaded))) return
  const { data } = yield* ApiService.getUserTraining(id)
  yield* restore(progressOf(data.data ?? null))
}

export function* awaitingTrainingSagas(): SagaGenerator {
  yield* latestRequest(initializeAwaitingTrainingState)
}
