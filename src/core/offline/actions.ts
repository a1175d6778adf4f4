import type { RequestAction } from '#/core/requests/request'
import { type Action, action, actionType, requestType } from '#/core/requests/requestType'

/** A queued request; holds only what can be serialised. */
export type OfflineQueueItem = Pick<RequestAction, 'type' | 'params' | 'meta' | 'madeBy'>

export const queueActions = {
  ADD_TO_QUEUE: actionType<{ payload: OfflineQueueItem; id: string }>('OFFLINE_ADD_TO_QUEUE'),
  /** A replayed request failed without a network again and stays in the queue. */
  STILL_QUEUED: actionType<{ id: string }>('OFFLINE_STILL_QUEUED'),
  REMOVE_FROM_QUEUE: actionType<{ item: OfflineQueueItem }>('OFFLINE_REMOVE_FROM_QUEUE'),
  CLEAR_QUEUE: actionType('OFFLINE_CLEAR_QUEUE'),
  /** A request starts that is queued if the app ends before it has. */
  SENDING: actionType<{ payload: OfflineQueueItem }>('OFFLINE_SENDING'),
}

/** Matches the action that queues a request of this type. */
export const queuedOfflineAction = (type: string) => (action: Action) =>
  action.type === queueActions.ADD_TO_QUEUE && 'id' in action && action.id === type

export const connectionActions = {
  /** Probes the connection now instead of at the next interval. */
  RETRY_CONNECTION: requestType('RETRY_CONNECTION'),
}

const itemOf = ({ type, params, meta, madeBy = null }: RequestAction): OfflineQueueItem => ({
  type,
  params: plainData(params),
  meta: { ...meta },
  madeBy,
})

/** Queues a request to be replayed once the app is online. */
export const parkRequest = (request: RequestAction) =>
  action(queueActions.ADD_TO_QUEUE, { payload: itemOf(request), id: request.type })

export const keepWhileSending = (request: RequestAction) =>
  action(queueActions.SENDING, { payload: itemOf(request) })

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
