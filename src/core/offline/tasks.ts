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

/** A backend that takes longer to say that it is there is of no use, in milliseconds. */
const PROBE_LIMIT = 15_000

const USABLE_NETWORKS: readonly string[] = ['wifi', 'cellular']

let looks = 0

/** The app is online when it has a usable network and the backend answers. */
export function* connectionHealthCanaryTest(): SagaGenerator {
  looks += 1
  const look = looks
  const { type } = yield* call(network.read)
  const isOnline = USABLE_NETWORKS.includes(type) && (yield* isBackendThere())
  // Whoever looks again meanwhile will know better.
  if (look !== looks) return
  const wasOnline = yield* select(selectIsOnline)
  const isWaiting = (yield* select(selectSendableItems)).size > 0
  if (isOnline ? !wasOnline || isWaiting : wasOnline)
    yield* put({ type: isOnline ? commonActions.ONLINE : commonActions.OFFLINE })
}

function* isBackendThere(): SagaGenerator<boolean> {
  try {
    const { answer } = yield* race({ answer: call(ApiService.getRoles), late: delay(PROBE_LIMIT) })
    return answer !== undefined
  } catch {
    return false
  }
}

function* probe(): SagaGenerator {
  try {
    yield* connectionHealthCanaryTest()
  } catch (error) {
    reporter.captureException(error)
  }
}

/** Looks whenever the connection may have changed, and every half minute after that. */
function* watchConnection(): SagaGenerator {
  const changes = yield* call(connectionChanges)
  // The present state comes first, right after the start.
  yield* race([take(changes), delay(PROBE_INTERVAL)])
  while (true)
    yield* race([
      call(keepLooking),
      take(changes),
      // A reset forgets that the app is offline, which whoever signs in next has to know.
      take(storeActions.RESET_STORE),
    ])
}

function* keepLooking(): SagaGenerator {
  while (true) {
    yield* probe()
    yield* delay(PROBE_INTERVAL)
  }
}

function connectionChanges() {
  try {
    return eventChannel<object>((tell) => {
      const stopNetwork = network.watch(tell)
      // A look that the phone put to sleep has failed for no reason.
      const stopLifecycle = lifecycle.watch((state) => {
        if (state === 'active') tell({})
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
 * Sends what was parked, one after another, so that no request replaces the one before it. Each
 * leaves the queue when its own sending has ended, well or for good.
 */
export function* retryOfflineQueueSaga(): SagaGenerator {
  let isSent = false
  for (const item of yield* select(selectSendableItems)) {
    if (!(yield* isDone(item))) break
    yield* put(action(queueActions.REMOVE_FROM_QUEUE, { item }))
    isSent = true
  }
  if (!isSent) return
  yield* put(successToast('QUEUE SENT', 'Your offline activity has been sent'))
}

function* isDone(item: OfflineQueueItem): SagaGenerator<boolean> {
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

export function* connectivitySagas(): SagaGenerator {
  yield* fork(watchConnection)
  yield* latestRequest(retryConnection)
  yield* takeLeading(commonActions.ONLINE, retryOfflineQueueSaga)
}
