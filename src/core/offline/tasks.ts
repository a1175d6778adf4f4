import { buffers, channel, eventChannel } from 'redux-saga'
import { call, delay, fork, put, race, select, take, takeLatest } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { commonActions } from '#/core/common/actions'
import { selectIsOnline } from '#/core/common/selectors'
import { connectionActions } from '#/core/offline/actions'
import { announceSentQueue, sendQueue } from '#/core/offline/outbox'
import { selectSendableItems } from '#/core/offline/selectors'
import { reporter } from '#/core/reporting/reporter'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { storeActions } from '#/core/store/actions'
import { lifecycle } from '#/platform/lifecycle'
import { network } from '#/platform/network'

const PROBE_INTERVAL = 30_000

/** In milliseconds. */
const PROBE_TIMEOUT = 15_000

const USABLE_NETWORKS: readonly string[] = ['wifi', 'cellular']

let probes = 0

/**
 * The app is online when it has a usable network and the backend responds. While requests wait, ONLINE
 * also follows when the app was online before: it ends the pauses of the queue.
 */
export function* connectionHealthCanaryTest(endsPauses = true): SagaGenerator {
  probes += 1
  const probe = probes
  const { type } = yield* call(network.read)
  // Also on a VPN, where the app stays offline: a response ends `connection.isLost`, and the queue is sent.
  const isReachable = type !== 'none' && (yield* isBackendReachable())
  const isOnline = isReachable && USABLE_NETWORKS.includes(type)
  // A newer probe has started, and its result is more recent.
  if (probe !== probes) return
  const wasOnline = yield* select(selectIsOnline)
  const isWaiting = endsPauses && (yield* select(selectSendableItems)).size > 0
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

function* probeConnection(endsPauses: boolean): SagaGenerator {
  try {
    yield* connectionHealthCanaryTest(endsPauses)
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
  yield* probeConnection(true)
  while (true) {
    yield* delay(PROBE_INTERVAL)
    yield* probeConnection(false)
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

export function* connectivitySagas(): SagaGenerator {
  yield* fork(watchConnection)
  yield* fork(sendQueue)
  yield* latestRequest(retryConnection)
  yield* takeLatest(commonActions.ONLINE, announceSentQueue)
}
