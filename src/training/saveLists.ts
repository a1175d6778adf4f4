import { all, call, put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { authUserIdSelector } from '#/core/auth/selectors'
import { action } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { loadProgressOnce } from '#/training/loadProgressOnce'
import type { ProgressList } from '#/training/records'
import { awaitingTrainingActions } from '#/training/requests'
import { selectUnsavedLists } from '#/training/selectors'

/** Saves a whole list at the backend. A guest's lists are kept in the store alone. */
export function* saveList(list: ProgressList): SagaGenerator {
  yield* loadProgressOnce()
  const id = yield* select(authUserIdSelector)
  const entries = yield* select((state) => state.awaitingTraining[list])
  if (id) yield* ApiService.updateUserTraining(id, { [list]: entries })
  yield* put(action(awaitingTrainingActions.LIST_SAVED, { list, entries }))
}

/** Saves the lists that have changes which the backend lacks. */
export function* saveUnsavedLists(): SagaGenerator {
  const lists = yield* select(selectUnsavedLists)
  yield* all(lists.map((list) => call(saveList, list)))
}

/**
 * Spawn this right before the store is reset. The requests are sent at once, with the lists and the
 * access token of the user who leaves. Never throws: their responses come too late for the store.
 */
export function* saveListsBeforeReset(): SagaGenerator {
  try {
    yield* saveUnsavedLists()
  } catch {
    // The changes are lost, as they are without a network.
  }
}
