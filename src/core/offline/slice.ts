import isEqual from 'fast-deep-equal'
import { List, Record, type RecordOf } from 'immutable'
import { type OfflineQueueItem, queueActions } from '#/core/offline/actions'
import { storeActions } from '#/core/store/actions'
import { slice } from '#/core/store/slice'

interface OfflineQueueFields {
  /** All requests with `retryOnFail` that have no response yet, oldest first. */
  queuedItems: List<OfflineQueueItem>
}

type OfflineQueueState = RecordOf<OfflineQueueFields>

declare module '#/core/store/state' {
  interface RootState {
    offlineQueue: OfflineQueueState
  }
}

const OfflineQueueState = Record<OfflineQueueFields>({ queuedItems: List() })

type Items = List<OfflineQueueItem>

/** Keeps the place of an item that is in the queue already. */
function store(items: Items, item: OfflineQueueItem) {
  const index = items.findIndex(({ id }) => id === item.id)
  return index < 0 ? items.push(item) : items.set(index, item)
}

/** A second press on the button of a form, which keeps its values until they are sent. */
function isRepeated(items: Items, { id, type, params, meta, madeBy }: OfflineQueueItem) {
  const before = items.takeUntil((item) => item.id === id).last()
  // The steps of a lane can be alike, and each one counts.
  if (!before || before.isRefused || meta?.lane) return false
  return isEqual([before.type, before.params, before.madeBy], [type, params, madeBy])
}

const isRequest = (item?: Partial<OfflineQueueItem> | null) => typeof item?.type === 'string'

/** A first try that was running when the app ended is gone: its request waits to be sent again. */
const restore = (item: OfflineQueueItem): OfflineQueueItem => ({ ...item, isSending: false })

export const offlineQueue = slice(OfflineQueueState(), (on) => {
  on.action(queueActions.SENDING, (state, { payload }) =>
    state.update('queuedItems', (items) => store(items, payload)),
  )
  on.action(queueActions.ADD_TO_QUEUE, (state, { payload }) =>
    state.update('queuedItems', (items) =>
      isRepeated(items, payload)
        ? items.filter(({ id }) => id !== payload.id)
        : store(items, payload),
    ),
  )
  on.action(queueActions.STILL_QUEUED, (state, { payload }) =>
    state.update('queuedItems', (items) => store(items, payload)),
  )
  on.action(queueActions.REFUSED, (state, { payload }) =>
    payload.meta?.keepRefused
      ? state.update('queuedItems', (items) =>
          store(items, { ...payload, isRefused: true, isSending: false }),
        )
      : state,
  )
  on.action(queueActions.REMOVE_FROM_QUEUE, (state, { item }) =>
    state.update('queuedItems', (items) => items.filter((queued) => queued !== item)),
  )
  // Invalid entries of a corrupt stored record would make every replay throw.
  on.action(storeActions.REHYDRATE, (state) =>
    state.update('queuedItems', (items) => items.filter(isRequest).map(restore)),
  )
  on.action(queueActions.CLEAR_QUEUE, (state, { madeBy }) =>
    state.update('queuedItems', (items) =>
      items.filter((item) => madeBy !== undefined && item.madeBy !== madeBy),
    ),
  )
})
