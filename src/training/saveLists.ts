import { all, call, put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { selectSessionUserId } from '#/core/auth/selectors'
import { parkRequest } from '#/core/offline/actions'
import { createUnsentSelector } from '#/core/offline/selectors'
import { request } from '#/core/requests/request'
import { action } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { ProgressList, UnsavedProgress } from '#/training/records'
import { reloadTraining } from '#/training/reloadTraining'
import { awaitingTrainingActions as actions } from '#/training/requests'
import { selectIsProgressLoaded, selectUnsavedLists } from '#/training/selectors'

/** Saves a whole list at the backend. A guest's lists are kept in the store alone. */
export function* saveList(list: ProgressList): SagaGenerator {
  yield* reloadTraining()
  yield* sendList(list)
}

function* sendList(list: ProgressList): SagaGenerator {
  const id = yield* select(selectSessionUserId)
  const entries = yield* select((state) => state.awaitingTraining[list])
  if (id) yield* ApiService.updateUserTraining(id, { [list]: entries })
  yield* put(action(actions.LIST_SAVED, { list, entries }))
}

/** Saves the lists that have changes which the backend lacks. */
export function* saveUnsavedLists(): SagaGenerator {
  yield* reloadTraining()
  yield* sendUnsavedLists()
}

function* sendUnsavedLists(): SagaGenerator {
  const lists = yield* select(selectUnsavedLists)
  yield* all(lists.map((list) => call(sendList, list)))
}

const flags = { globalLoad: false, retryOnFail: true }

const selectUnsentSaves = createUnsentSelector(actions.SAVE_UNSAVED_PROGRESS)

/** Has the offline queue save what an earlier save could not. */
export function* queueUnsavedLists(): SagaGenerator {
  const isDue = (yield* select(selectUnsavedLists)).length > 0
  if (isDue && !(yield* select(selectUnsentSaves)).length)
    yield* put(request(actions.SAVE_UNSAVED_PROGRESS, undefined, flags))
}

/**
 * Spawn this right before the store is reset. The requests are sent at once, with the lists and the
 * access token of the user who leaves: after a reload of the record, both would be gone. Never throws: their
 * responses come too late for the store.
 */
export function* saveListsBeforeReset(): SagaGenerator {
  // Lists that were never read may lack most of what is saved.
  if (!(yield* select(selectIsProgressLoaded))) return
  try {
    yield* sendUnsavedLists()
  } catch {
    // The changes are lost, as they are without a network.
  }
}

/** Queues the changes of a user whose session has run out, before the store is reset. */
export function* queueListsBeforeReset(): SagaGenerator {
  const { unsaved, ...held } = (yield* select((state) => state.awaitingTraining)).toObject()
  const lists = yield* select(selectUnsavedLists)
  if (!lists.length) return
  const params: UnsavedProgress = Object.fromEntries(
    lists.map((list) => [list, { before: unsaved[list], entries: held[list] }]),
  )
  const madeBy = yield* select(selectSessionUserId)
  const type = actions.RESTORE_UNSAVED_PROGRESS
  yield* put(parkRequest({ type, params, meta: flags, madeBy }))
}
