import { delay, put, select, takeLatest } from 'typed-redux-saga'
import { commonActions, NOTIFICATION_TYPES, notificationAction } from '#/core/common/actions'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { noLoadingOverlay, request } from '#/core/requests/request'
import type { RequestType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { awaitingTrainingActions as actions } from '#/training/requests'
import { saveList, saveUnsavedLists } from '#/training/saveLists'
import { selectUnsavedLists } from '#/training/selectors'

/** Debounces the save of a checklist. */
const SAVE_DELAY_MS = 2000

/** Restores what was saved, and saves what an earlier save could not. */
const initializeAwaitingTrainingState = new AsyncSaga(
  actions.INITIALIZE_STATE,
  function* ({ params }): SagaGenerator {
    yield* put(initializeAwaitingTrainingState.success(params))
    yield* retrySaves()
  },
)

function* retrySaves(): SagaGenerator {
  if ((yield* select(selectUnsavedLists)).length)
    yield* put(request(actions.SAVE_UNSAVED_PROGRESS, undefined, noLoadingOverlay))
}

const saveUnsavedProgress = new AsyncSaga(
  actions.SAVE_UNSAVED_PROGRESS,
  function* (): SagaGenerator {
    yield* saveUnsavedLists()
  },
).catch(function* (): SagaGenerator {
  // The lists stay marked as unsaved; the next start or reconnect retries.
})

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
  yield* latestRequest(
    initializeAwaitingTrainingState,
    saveUnsavedProgress,
    savePackingList,
    saveFinanceList,
  )
  yield* takeLatest(commonActions.ONLINE, retrySaves)
}
