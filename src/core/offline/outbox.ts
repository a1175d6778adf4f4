import { createSelector } from 'reselect'
import { cancel, delay, fork, put, race, select, take } from 'typed-redux-saga'
import { selectSessionUserId } from '#/core/auth/selectors'
import { commonActions, successToast } from '#/core/common/actions'
import { selectIsOnline } from '#/core/common/selectors'
import { isOverload, isRefusal, responseStatus } from '#/core/http/HttpFailure'
import { connection } from '#/core/http/HttpRequests'
import { type OfflineQueueItem, queueActions, queueItem } from '#/core/offline/actions'
import { selectSendableItems } from '#/core/offline/selectors'
import { reporter } from '#/core/reporting/reporter'
import type { RequestAction } from '#/core/requests/request'
import { type Action, action } from '#/core/requests/requestType'
import { runRequest } from '#/core/requests/runAsyncSaga'
import type { Outcome } from '#/core/requests/runs'
import { NETWORK_ERROR } from '#/core/requests/SagaError'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { RootState } from '#/core/store/state'
import { now } from '#/core/time'
import { UnsendableFile } from '#/platform/UnsendableFile'

// A request with `retryOnFail` is in the queue from its start until it has a response:
//
//     enqueue               it starts
//     sendInOrder           its first try, once it is the first of its lane, unless nothing gets through
//     timeoutErrorHandler   no response, or an overloaded service: it waits, and so does what is written
//                           after it in its lane
//     sendLane              sends it again, with growing pauses
//
// It leaves the queue when a try ends in any other way. A restart only loses the first try.

/** In milliseconds. Each failure in a row doubles the pause of a lane. */
const PAUSE = { first: 5_000, longest: 180_000 }

/**
 * An overload, or an upload that breaks off, is the request's own fault when it lasts longer, which takes twenty
 * tries: it must not hold up its lane. The tries alone don't prove that: each new message in a chat, and each
 * return to the app, ends the pause before the next one.
 */
const MAX_FAILING_MS = 44 * 60_000

const laneOf = ({ id, meta, madeBy }: OfflineQueueItem) =>
  meta?.lane ? `${madeBy}/${meta.lane}` : id

const itemOf = (change: Action) => (change as Action<{ payload: OfflineQueueItem }>).payload

const selectItem = (id: string | undefined) => (state: RootState) =>
  state.offlineQueue.queuedItems.find((item) => item.id === id)

const selectFirst = (lane: string) => (state: RootState) =>
  state.offlineQueue.queuedItems.find((item) => !item.isRefused && laneOf(item) === lane)

const selectWaitingLanes = createSelector(
  selectSendableItems,
  (items) => new Set(items.map(laneOf)),
)

/** Checks after every action: `connection` is no part of the state. */
function* waitUntil(condition: (state: RootState) => boolean): SagaGenerator {
  while (!(yield* select(condition))) yield* take('*')
}

/** Whether requests get through. On a VPN they can although the app counts as offline. */
const isReachable = (state: RootState) => selectIsOnline(state) || !connection.isLost

function* isOwn({ madeBy = null }: Pick<RequestAction, 'madeBy'>): SagaGenerator<boolean> {
  return madeBy === (yield* select(selectSessionUserId))
}

/** Puts a request into the queue, unless it is there already: when it is sent again, or repeated after a 401. */
export function* enqueue<P>(request: RequestAction<P>): SagaGenerator<RequestAction<P>> {
  if (request.queueId && (request.meta?.isRetry || request.repeats)) return request
  const replaced = yield* select(selectItem(request.queueId))
  const { isSending, hasWaited, isRefused, corrections = 0 } = replaced ?? {}
  const payload = {
    ...queueItem(request),
    isSending: true,
    hasWaited: replaced && (!isSending || hasWaited),
    corrections: isRefused ? corrections + 1 : corrections,
  }
  yield* put(action(queueActions.SENDING, { payload }))
  return { ...request, queueId: payload.id }
}

/**
 * By this key the backend recognises the repeat of a write. What the user has corrected gets another one: a
 * service that remembers refusals would refuse it again.
 */
export function* idempotencyKeyOf({ queueId, type, madeBy }: RequestAction): SagaGenerator<string> {
  const { corrections } = (yield* select(selectItem(queueId))) ?? {}
  // A photo and its text share an item of the queue: only the type distinguishes them.
  const key = `${madeBy ?? 'guest'}/${queueId}/${type}`
  return corrections ? `${key}/${corrections}` : key
}

/**
 * Waits for the first tries before this one in its lane, then sends it, unless one of them failed or nothing gets
 * through.
 */
export function* sendInOrder(
  { queueId }: Pick<RequestAction, 'queueId'>,
  send: () => SagaGenerator,
): SagaGenerator {
  const selectFirstOfLane = (state: RootState) => {
    const item = selectItem(queueId)(state)
    return item && selectFirst(laneOf(item))(state)
  }
  yield* waitUntil((state) => {
    const first = selectFirstOfLane(state)
    return !first?.isSending || first.id === queueId
  })
  const item = yield* select(selectItem(queueId))
  // The user has signed out.
  if (!item) return
  const isFirst = item === (yield* select(selectFirstOfLane))
  // Where nothing gets through, a try could hold up its form for a minute. Guests save without a network.
  const isDue = isFirst && (!item.madeBy || (yield* select(isReachable)))
  if (!isDue || !(yield* isOwn(item))) return yield* keep(item)
  yield* send()
  // Has no effect on an item that `timeoutErrorHandler` has replaced.
  yield* put(action(queueActions.REMOVE_FROM_QUEUE, { item }))
}

/** The error handler that decides whether a request is sent again or fails. */
export function* timeoutErrorHandler(error: unknown, request: RequestAction): SagaGenerator {
  if (!request.meta?.retryOnFail) throw error
  const item = yield* select(selectItem(request.queueId))
  if (!item) return
  const status = responseStatus(error)
  if (!(yield* isOwn(item))) return yield* keep(item)
  // On a VPN the app stays offline, but a refusal counts there too.
  const isRefused = isRefusal(status) || error instanceof UnsendableFile
  if (!isRefused && !(yield* select(selectIsOnline))) return yield* keep(item)
  // Neither a new token nor a second try has helped: the user has to sign in again.
  if (status === 401 && item.madeBy) return yield* keep(item)
  const { isUpload, retryRefused } = request.meta
  if (status === 400 && retryRefused && !item.wasRefused)
    return yield* keep({ ...item, wasRefused: true })

  const isCutOff = error instanceof Error && error.message === NETWORK_ERROR
  if (isCutOff && !isUpload) return yield* keep({ ...item, failing: undefined })
  const { lasted, at } = item.failing ?? { lasted: 0, at: now() }
  // Time without tries doesn't count, such as a night with the app closed.
  const failing = { lasted: lasted + Math.min(Math.abs(now() - at), PAUSE.longest), at: now() }
  if ((isCutOff || isOverload(status)) && failing.lasted < MAX_FAILING_MS)
    return yield* keep({ ...item, failing })

  if (!item.isSending || item.hasWaited) yield* put(action(queueActions.REFUSED, { payload: item }))
  throw error
}

/** For a first try that is refused after its form was closed: keeps it like one that had waited. */
export function* keepRefused({ queueId }: Pick<RequestAction, 'queueId'>): SagaGenerator {
  const payload = yield* select(selectItem(queueId))
  if (payload && !payload.isRefused) yield* put(action(queueActions.REFUSED, { payload }))
}

function* keep(item: OfflineQueueItem): SagaGenerator {
  const payload = { ...item, isSending: false }
  // Features announce a queued request, but not to the next user.
  const isNew = item.isSending && (yield* isOwn(item))
  const type = isNew ? queueActions.ADD_TO_QUEUE : queueActions.STILL_QUEUED
  yield* put(action(type, { payload, id: item.type }))
}

/** Sends what waits in the queue, each lane by itself. */
export function* sendQueue(): SagaGenerator {
  const busy = new Set<string>()
  /** Whether something was refused since the first of the busy lanes began. */
  let wasRefused = false
  function* send(lane: string): SagaGenerator {
    if (!busy.size) wasRefused = false
    busy.add(lane)
    const isSent = yield* sendLane(lane)
    busy.delete(lane)
    if (isSent && !wasRefused && !busy.size) yield* put(action(queueActions.QUEUE_SENT, {}))
  }
  while (true) {
    // Any action may sign another user in. The first one comes when all task lists run: a request that
    // is sent earlier finds no saga, and would be dropped.
    const next = yield* take('*')
    if (next.type === queueActions.REFUSED) wasRefused = true
    for (const lane of yield* select(selectWaitingLanes))
      if (!busy.has(lane)) yield* fork(send, lane)
  }
}

/** Runs until nothing of the lane waits, also not for its first try. Returns whether the last item was sent. */
function* sendLane(lane: string): SagaGenerator<boolean> {
  const isJoined = (next: Action) =>
    next.type === queueActions.SENDING && laneOf(itemOf(next)) === lane
  let pause = PAUSE.first
  let isSent = false
  while (true) {
    yield* race([delay(pause), take(commonActions.ONLINE), take(isJoined)])
    yield* waitUntil((state) => isReachable(state) && !selectFirst(lane)(state)?.isSending)
    const item = yield* select(selectFirst(lane))
    if (!item) return isSent
    if (!(yield* isOwn(item))) return false
    // The network may come back while a try that began without it still runs.
    const reconnect = yield* fork(waitForReconnect)
    // Without an item, a request of a user who has signed out ends like one that was sent.
    isSent = (yield* sendAgain(item)) && (yield* isOwn(item))
    const hasReconnected = !reconnect.isRunning()
    yield* cancel(reconnect)
    const first = yield* select(selectFirst(lane))
    const isWaiting = first?.id === item.id && !first.isSending
    pause =
      isWaiting && !hasReconnected ? Math.min(Math.max(2 * pause, PAUSE.first), PAUSE.longest) : 0
  }
}

function* waitForReconnect(): SagaGenerator {
  yield* take(commonActions.ONLINE)
}

function* sendAgain(item: OfflineQueueItem): SagaGenerator<boolean> {
  const { id, type, params, meta, madeBy } = item
  const flags = { ...meta, isRetry: true, globalLoad: false }
  let outcome: Outcome | undefined
  try {
    outcome = yield* runRequest({ type, params, meta: flags, madeBy, queueId: id })
  } catch {
    // The request itself reports its failure.
  }
  // A saga takes its request out of the queue. An update that renamed or removed the type has left none for this one.
  if (outcome?.ended && (yield* select(selectItem(id))) === item) {
    reporter.captureException(new Error(`No saga handles the queued request ${type}`))
    // Also keeps the other lanes from announcing that everything was sent.
    yield* put(action(queueActions.REFUSED, { payload: item }))
    // With `keepRefused`, that has replaced the item.
    yield* put(action(queueActions.REMOVE_FROM_QUEUE, { item: yield* select(selectItem(id)) }))
    return false
  }
  // A request can go on for a while after its success.
  yield* waitUntil((state) => selectItem(id)(state) !== item)
  return Boolean(outcome?.success || outcome?.ended)
}

/** Runs at each return of the network. */
export function* announceSentQueue(): SagaGenerator {
  yield* take(queueActions.QUEUE_SENT)
  yield* put(successToast('QUEUE SENT', 'Your offline activity has been sent'))
}
