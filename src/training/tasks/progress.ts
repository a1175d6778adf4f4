import { delay, put, select, setContext } from 'typed-redux-saga'
import { NOTIFICATION_TYPES, notificationAction } from '#/core/common/actions'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest, latestRequest } from '#/core/requests/register'
import type { RequestType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { IDEMPOTENCY_KEY } from '#/core/store/taskRunner'
import { reloadTraining } from '#/training/reloadTraining'
import { awaitingTrainingActions as actions } from '#/training/requests'
import { queueUnsavedLists, saveList, saveUnsavedLists } from '#/training/saveLists'
import { selectUnsavedLists } from '#/training/selectors'

/** Debounces the save of a checklist. */
const SAVE_DELAY_MS = 2000

/** Restores what was saved, and saves what an earlier save could not. */
const initializeAwaitingTrainingState = new AsyncSaga(
  actions.INITIALIZE_STATE,
  function* ({ params }): SagaGenerator {
    yield* put(initializeAwaitingTrainingState.success(params))
    yield* queueUnsavedLists()
  },
)

const saveUnsavedProgress = new AsyncSaga(
  actions.SAVE_UNSAVED_PROGRESS,
  function* (): SagaGenerator {
    // The lists can change between two tries, and a service that recognised the second one as a repeat
    // would not store it.
    yield* setContext({ [IDEMPOTENCY_KEY]: undefined })
    // Also what is ticked meanwhile.
    while ((yield* select(selectUnsavedLists)).length) yield* saveUnsavedLists()
  },
).catch(function* (): SagaGenerator {
  // The lists stay marked as unsaved, and the next start or tick saves them.
})

const restoreUnsavedProgress = new AsyncSaga(
  actions.RESTORE_UNSAVED_PROGRESS,
  function* ({ params }): SagaGenerator {
    // Merged into a list that is still empty, items that were unticked would come back.
    yield* reloadTraining()
    yield* put(restoreUnsavedProgress.success(params))
    yield* queueUnsavedLists()
  },
)

function saveChecklist(
  type: RequestType<undefined, readonly string[]>,
  list: 'packingList' | 'financeList',
  toast: { id: string; title: string; description: string },
) {
  const task = new AsyncSaga<undefined, readonly string[]>(type, function* (): SagaGenerator {
    yield* delay(SAVE_DELAY_MS)
    yield* saveList(list)
    yield* finish()
  }).catch(function* (): SagaGenerator {
    yield* put(notificationAction({ type: NOTIFICATION_TYPES.NEGATIVE, ...toast }))
    yield* finish()
    yield* queueUnsavedLists()
  })
  function* finish(): SagaGenerator {
    yield* put(task.success(yield* select((state) => state.awaitingTraining[list])))
  }
  return task
}

const savePackingList = saveChecklist(actions.SAVE_PACKING_LIST, 'packingList', {
  id: 'packingListError',
  title: 'Failed to Save Packing List',
  description: 'Packing List not saved to user profile',
})

const saveFinanceList = saveChecklist(actions.SAVE_FINANCE_LIST, 'financeList', {
  id: 'financeListError',
  title: 'Failed to Save Finances Checklist',
  description: 'Finance Checklist List not saved to user profile',
})

export function* progressSagas(): SagaGenerator {
  yield* latestRequest(initializeAwaitingTrainingState, savePackingList, saveFinanceList)
  yield* everyRequest(saveUnsavedProgress, restoreUnsavedProgress)
}
