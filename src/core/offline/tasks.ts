import { buffers, channel, eventChannel } from 'redux-saga'
import { call, delay, fork, put, race, select, take, takeLeading } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { selectSessionUserId } from '#/core/auth/selectors'
import { commonActions, successToast } from '#/core/common/actions'
import { selectIsOnline } from '#/core/common/selectors'
import { connectionActions, type OfflineQueueItem, queueActions } from '#/core/offline/actions'
import { selectSendableItems } from '#/core/offline/selectors'
import { reporter } from '#/core/reporting/reporter'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { action } from '#/core/requests/requestType'
import { runRequest } from '#/core/requests/runAsyncSaga'
import { type Outcome, Run } from '#/core/requests/runs'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { storeActions } from '#/core/store/actions'
import { lifecycle } from '#/platform/lifecycle'
import { network } from '#/platform/network'

const PROBE_INTERVAL = 30_000

/** In milliseconds. */
const PROBE_TIMEOUT = 15_000

const USABLE_NETWORKS: readonly string[] = ['wifi', 'cellular']

let probes = 0

/** The app is online when it has a usable network and the backend responds. */
export function* connectionHealthCanaryTest(): SagaGenerator {
  probes += 1
  const probe = probes
  const { type } = yield* call(network.read)
  const isOnline = USABLE_NETWORKS.includes(type) && (yield* isBackendReachable())
  // A newer probe has started, and its result is more recent.
  if (probe !== probes) return
  const wasOnline = yield* select(selectIsOnline)
  const isWaiting = (yield* select(selectSendableItems)).size > 0
  if (isOnline ? !wasOnline || isWaiting : wasOnline)
    yield* put({ type: isOnline ? commonActions.ONLINE : commonActions.OFFLINE })
}

function* isBackendReachable(): SagaGenerator<boolean> {
  try {
    const { answer } = yield* race({
      answer: call(ApiService.getRoles),
      late: delay(PROBE_TIMEOUT),
    })
    return answer !== undefined
  } catch {
    return false
  }
}

function* probeConnection(): SagaGenerator {
  try {
    yield* connectionHealthCanaryTest()
  } catch (error) {
    reporter.captureException(error)
  }
}

/** Probes whenever the connection may have changed, and at an interval after that. */
function* watchConnection(): SagaGenerator {
  const changes = yield* call(connectionChanges)
  // The first event is the current state and comes right after the start.
  yield* race([take(changes), delay(PROBE_INTERVAL)])
  while (true)
    yield* race([
      call(pollConnection),
      take(changes),
      // A reset returns the state to online.
      take(storeActions.RESET_STORE),
    ])
}

function* pollConnection(): SagaGenerator {
  while (true) {
    yield* probeConnection()
    yield* delay(PROBE_INTERVAL)
  }
}

function connectionChanges() {
  try {
    return eventChannel<object>((emit) => {
      const stopNetwork = network.watch(emit)
      // A probe that was suspended in the background times out although the backend is reachable.
      const stopLifecycle = lifecycle.watch((state) => {
        if (state === 'active') emit({})
      })
      return () => {
        stopNetwork()
        stopLifecycle()
      }
    }, buffers.sliding(1))
  } catch (error) {
    reporter.captureException(error)
    return channel<object>()
  }
}

export const retryConnection = new AsyncSaga(
  connectionActions.RETRY_CONNECTION,
  function* (): SagaGenerator {
    yield* delay(1000)
    yield* connectionHealthCanaryTest()
  },
)

/**
 * Replays the queued requests one after another: sagas registered with takeLatest would cancel those
 * sent before. A request leaves the queue when it has succeeded or was refused.
 */
export function* retryOfflineQueueSaga(): SagaGenerator {
  let isSent = false
  for (const item of yield* select(selectSendableItems)) {
    if (!(yield* isReplayed(item))) break
    yield* put(action(queueActions.REMOVE_FROM_QUEUE, { item }))
    isSent = true
  }
  if (!isSent) return
  yield* put(successToast('QUEUE SENT', 'Your offline activity has been sent'))
}

function* isReplayed(item: OfflineQueueItem): SagaGenerator<boolean> {
  const run = new Run()
  const meta = { ...item.meta, isRetry: true, globalLoad: false }
  let outcome: Outcome | undefined
  try {
    outcome = yield* runRequest({ ...item, meta, run })
  } catch {
    // The request itself reports its failure.
  }
  const isStillHere = (item.madeBy ?? null) === (yield* select(selectSessionUserId))
  return !outcome?.queuedOffline && !run.replaced && isStillHere
}

export function* connectivitySagas(): SagaGenerator {
  yield* fork(watchConnection)
  yield* latestRequest(retryConnection)
  yield* takeLeading(commonActions.ONLINE, retryOfflineQueueSaga)
}
