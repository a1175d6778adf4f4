import type { RequestAction } from '#/core/requests/request'
import { type Action, action, actionType, requestType } from '#/core/requests/requestType'
import type { States } from '#/core/store/revive'
import { now } from '#/core/time'

/** A request in the queue; holds only what can be serialised. */
export type OfflineQueueItem = Pick<RequestAction, 'type' | 'params' | 'meta' | 'madeBy'> & {
  id: string
  /** Its first try runs, or waits for the requests before it in its lane. */
  isSending?: boolean
  /** It took the place of a request that had waited. */
  hasWaited?: boolean
  /** For how long its tries have failed in a way that may be its own fault, in milliseconds, and when it last did. */
  failing?: { lasted: number; at: number }
  /** It got a 400, and has `retryRefused`. After a second one it fails. */
  wasRefused?: boolean
  /** Refused for good, and kept until the user has edited or deleted it. Never sent by itself. */
  isRefused?: boolean
  /** How often the user has edited it after such a refusal. */
  corrections?: number
}

type Queued = { payload: OfflineQueueItem; id: string }

export const queueActions = {
  /** A request with `retryOnFail` starts. It stays in the queue until it has a response. */
  SENDING: actionType<{ payload: OfflineQueueItem }>('OFFLINE_SENDING'),
  /** The request waits: its first try got no response or met an overloaded service, or nothing gets through. */
  ADD_TO_QUEUE: actionType<Queued>('OFFLINE_ADD_TO_QUEUE'),
  /** Another try failed in the same way. */
  STILL_QUEUED: actionType<Queued>('OFFLINE_STILL_QUEUED'),
  /** A request that waited has been refused for good. */
  REFUSED: actionType<{ payload: OfflineQueueItem }>('OFFLINE_REFUSED'),
  REMOVE_FROM_QUEUE: actionType<{ item: OfflineQueueItem }>('OFFLINE_REMOVE_FROM_QUEUE'),
  /** The last request that waited has succeeded, and none of them was refused. */
  QUEUE_SENT: actionType('OFFLINE_QUEUE_SENT'),
  /** The stored queue, which could not be read at the start. */
  READ_LATE: actionType<{ stored: States }>('OFFLINE_READ_LATE'),
  /** Removes the requests of this user, or all of them. */
  CLEAR_QUEUE: actionType<{ madeBy?: string | null }>('OFFLINE_CLEAR_QUEUE'),
}

/** Matches the action that queues a request of this type. */
export const queuedOfflineAction = (type: string) => (action: Action) =>
  action.type === queueActions.ADD_TO_QUEUE && 'id' in action && action.id === type

export const connectionActions = {
  /** Probes the connection now instead of at the next interval. */
  RETRY_CONNECTION: requestType('RETRY_CONNECTION'),
}

let created = 0

export const queueItem = (request: RequestAction): OfflineQueueItem => ({
  id: request.queueId ?? `${now()}.${created++}`,
  type: request.type,
  params: plainData(request.params),
  meta: { ...request.meta },
  madeBy: request.madeBy ?? null,
})

/** Queues a request to be sent once the app is online. */
export const parkRequest = (request: RequestAction) =>
  action(queueActions.ADD_TO_QUEUE, { payload: queueItem(request), id: request.type })

/**
 * A copy that can be serialised. Functions and class instances, such as the form handle that a screen
 * passes, are left out: they don't exist any more after a restart.
 */
function plainData(value: unknown, within: readonly unknown[] = []): unknown {
  if (value === null || ['string', 'number', 'boolean'].includes(typeof value)) return value
  if (typeof value !== 'object' || within.includes(value)) return undefined
  const inside = [...within, value]
  if (Array.isArray(value)) return value.map((entry) => plainData(entry, inside) ?? null)
  if ('toJSON' in value && typeof value.toJSON === 'function')
    return plainData(value.toJSON(), inside)
  const entries = Object.entries(value)
  const isData = [Object.prototype, null].includes(Object.getPrototypeOf(value))
  const isHandle = within.length > 0 && entries.some(([, entry]) => typeof entry === 'function')
  if (!isData || isHandle) return undefined
  return Object.fromEntries(
    entries
      .map(([key, entry]) => [key, plainData(entry, inside)])
      .filter(([, entry]) => entry !== undefined),
  )
}
