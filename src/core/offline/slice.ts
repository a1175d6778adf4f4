import isEqual from 'fast-deep-equal'
import { List, Record, type RecordOf } from 'immutable'
import { type OfflineQueueItem, queueActions } from '#/core/offline/actions'
import { storeActions } from '#/core/store/actions'
import { slice } from '#/core/store/slice'

interface OfflineQueueFields {
  /** All requests with `retryOnFail` that have no response yet, oldest first. */
  queuedItems: List<OfflineQueueItem>
  /** The stored queue could not be read at the start, and has yet to be joined with this one. */
  isUnread: boolean
}

type OfflineQueueState = RecordOf<OfflineQueueFields>

declare module '#/core/store/state' {
  interface RootState {
    offlineQueue: OfflineQueueState
  }
}

const OfflineQueueState = Record<OfflineQueueFields>({ queuedItems: List(), isUnread: false })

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

/** Invalid entries of a corrupt record would make every replay throw. */
const restoreAll = (items: Items) => items.filter(isRequest).map(restore)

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
  on.action(storeActions.REHYDRATE, (state) => state.update('queuedItems', restoreAll))
  // REHYDRATE would also restore what is being sent now, and so send it twice.
  on.action(queueActions.READ_LATE, (state, { stored: { queuedItems: stored } }) =>
    state.delete('isUnread').update('queuedItems', (items) => {
      const ids = new Set(items.map(({ id }) => id))
      const before = restoreAll(List(Array.isArray(stored) ? stored : []))
      return before.filterNot(({ id }) => ids.has(id)).concat(items)
    }),
  )
  on.action(queueActions.CLEAR_QUEUE, (state, { madeBy }) =>
    state
      .update('queuedItems', (items) =>
        items.filter((item) => madeBy !== undefined && item.madeBy !== madeBy),
      )
      // After a sign-out, the stored queue must not come back.
      .delete('isUnread'),
  )
})
