import { buffers, channel, eventChannel } from 'redux-saga'
import {
  call,
  delay,
  fork,
  put,
  race,
  select,
  take,
  takeLatest,
  takeLeading,
} from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { selectSessionUserId } from '#/core/auth/selectors'
import { commonActions, successToast } from '#/core/common/actions'
import { selectIsOnline } from '#/core/common/selectors'
import { connectionActions, type OfflineQueueItem, queueActions } from '#/core/offline/actions'
import { selectSendableItems } from '#/core/offline/selectors'
import { reporter } from '#/core/reporting/reporter'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { action } from '#/core/requests/requestType'
import { runRequest } from '#/core/requests/runAsyncSaga'
import { type Outcome, Run } from '#/core/requests/runs'
import type { Task } from '#/core/requests/Task'
import { storeActions } from '#/core/store/actions'
import { type NetworkState, network } from '#/platform/network'

const PROBE_INTERVAL = 30_000

const USABLE_NETWORKS: readonly string[] = ['wifi', 'cellular']

/** The app is online when it has a usable network and the backend answers. */
export function* connectionHealthCanaryTest(): Task {
  const { type } = yield* call(network.read)
  const isOnline = USABLE_NETWORKS.includes(type) && (yield* isBackendThere())
  const wasOnline = yield* select(selectIsOnline)
  const isWaiting = (yield* select(selectSendableItems)).size > 0
  if (isOnline ? !wasOnline || isWaiting : wasOnline)
    yield* put({ type: isOnline ? commonActions.ONLINE : commonActions.OFFLINE })
}

function* isBackendThere(): Task<boolean> {
  try {
    yield* ApiService.getRoles()
    return true
  } catch {
    return false
  }
}

function* probe(): Task {
  try {
    yield* connectionHealthCanaryTest()
  } catch (error) {
    reporter.captureException(error)
  }
}

/** Looks every half minute, and whenever the network changes. */
function* watchConnection(): Task {
  const changes = yield* call(networkChanges)
  while (true) {
    // The present state comes first, right after the start.
    yield* race([take(changes), delay(PROBE_INTERVAL)])
    yield* probe()
  }
}

function networkChanges() {
  try {
    return eventChannel<NetworkState>(network.watch, buffers.sliding(1))
  } catch (error) {
    reporter.captureException(error)
    return channel<NetworkState>()
  }
}

/** Requests that were parked in an earlier run are back. */
function* sendRestored(): Task {
  if ((yield* select(selectSendableItems)).size) yield* probe()
}

export const retryConnection = new AsyncSaga(
  connectionActions.RETRY_CONNECTION,
  function* (): Task {
    yield* delay(1000)
    yield* connectionHealthCanaryTest()
  },
)

/**
 * Sends what was parked, one after another, so that no request replaces the one before it. Each
 * leaves the queue when its own sending has ended, well or for good.
 */
export function* retryOfflineQueueSaga(): Task {
  let isSent = false
  for (const item of yield* select(selectSendableItems)) {
    if (!(yield* isDone(item))) break
    yield* put(action(queueActions.REMOVE_FROM_QUEUE, { item }))
    isSent = true
  }
  if (!isSent) return
  yield* put(successToast('QUEUE SENT', 'Your offline activity has been sent'))
}

function* isDone(item: OfflineQueueItem): Task<boolean> {
  const run = new Run()
  const meta = { ...item.meta, isRetry: true, globalLoad: false }
  let outcome: Outcome | undefined
  try {
    outcome = yield* runRequest({ ...item, meta, run })
  } catch {
    // The request has recorded its failure.
  }
  const isStillHere = (item.madeBy ?? null) === (yield* select(selectSessionUserId))
  return !outcome?.queuedOffline && !run.replaced && isStillHere
}

export function* connectivitySagas(): Task {
  yield* fork(watchConnection)
  yield* takeLatest(retryConnection.REQUEST, retryConnection.saga)
  yield* takeLeading(commonActions.ONLINE, retryOfflineQueueSaga)
  yield* takeLatest(storeActions.REHYDRATE, sendRestored)
  // A reset forgets that the app is offline, which whoever signs in next has to know.
  yield* takeLatest(storeActions.RESET_STORE, probe)
}
