import type { RequestAction } from '#/core/requests/request'
import { type Action, action, actionType, requestType } from '#/core/requests/requestType'

/** A request that waits for the network, with nothing in it that could not be stored. */
export type OfflineQueueItem = Pick<RequestAction, 'type' | 'params' | 'meta' | 'madeBy'>

export const queueActions = {
  ADD_TO_QUEUE: actionType<{ payload: OfflineQueueItem; id: string }>('OFFLINE_ADD_TO_QUEUE'),
  /** A parked request was sent again and found no network: it keeps its place. */
  STILL_QUEUED: actionType<{ id: string }>('OFFLINE_STILL_QUEUED'),
  REMOVE_FROM_QUEUE: actionType<{ item: OfflineQueueItem }>('OFFLINE_REMOVE_FROM_QUEUE'),
  CLEAR_QUEUE: actionType('OFFLINE_CLEAR_QUEUE'),
}

/** Matches the parking of a request of that type. */
export const queuedOfflineAction = (type: string) => (action: Action) =>
  action.type === queueActions.ADD_TO_QUEUE && 'id' in action && action.id === type

export const connectionActions = {
  /** Looks at once whether the app is online again. */
  RETRY_CONNECTION: requestType('RETRY_CONNECTION'),
}

/** Keeps a request to be sent again once the app is online. */
export function parkRequest({ type, params, meta, madeBy = null }: RequestAction) {
  const payload = { type, params: plainData(params), meta: { ...meta }, madeBy }
  return action(queueActions.ADD_TO_QUEUE, { payload, id: type })
}

/**
 * A copy that holds data only. Whatever can be called or is a thing of its own, such as the form
 * that a screen sends along, means nothing to a later start of the app and is left out.
 */
export function plainData(value: unknown, within: readonly unknown[] = []): unknown {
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
