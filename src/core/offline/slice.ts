import { List, Record, type RecordOf } from 'immutable'
import { type OfflineQueueItem, queueActions } from '#/core/offline/actions'
import { storeActions } from '#/core/store/actions'
import { slice } from '#/core/store/slice'

interface OfflineQueueFields {
  /** Oldest first. */
  queuedItems: List<OfflineQueueItem>
}

export type OfflineQueueState = RecordOf<OfflineQueueFields>

declare module '#/core/store/state' {
  interface RootState {
    offlineQueue: OfflineQueueState
  }
}

export const OfflineQueueState = Record<OfflineQueueFields>({ queuedItems: List() })

const isRequest = (item?: Partial<OfflineQueueItem> | null) => typeof item?.type === 'string'

export const offlineQueue = slice(OfflineQueueState(), (on) => {
  on.action(queueActions.ADD_TO_QUEUE, (state, { payload }) =>
    state.update('queuedItems', (items) => items.push(payload)),
  )
  on.action(queueActions.REMOVE_FROM_QUEUE, (state, { item }) =>
    state.update('queuedItems', (items) => items.filter((queued) => queued !== item)),
  )
  // Invalid entries of a corrupt stored record would make every replay throw.
  on.action(storeActions.REHYDRATE, (state) =>
    state.update('queuedItems', (items) => items.filter(isRequest)),
  )
  on.action(queueActions.CLEAR_QUEUE, (state) => state.delete('queuedItems'))
})
