import { List, Record, type RecordOf } from 'immutable'
import { type OfflineQueueItem, queueActions } from '#/core/offline/actions'
import { slice } from '#/core/store/slice'

interface OfflineQueueFields {
  /** In order of parking. */
  queuedItems: List<OfflineQueueItem>
}

export type OfflineQueueState = RecordOf<OfflineQueueFields>

declare module '#/core/store/state' {
  interface RootState {
    offlineQueue: OfflineQueueState
  }
}

export const OfflineQueueState = Record<OfflineQueueFields>({ queuedItems: List() })

export const offlineQueue = slice(OfflineQueueState(), (on) => {
  on.action(queueActions.ADD_TO_QUEUE, (state, { payload }) =>
    state.update('queuedItems', (items) => items.push(payload)),
  )
  on.action(queueActions.REMOVE_FROM_QUEUE, (state, { item }) =>
    state.update('queuedItems', (items) => items.filter((queued) => queued !== item)),
  )
  on.action(queueActions.CLEAR_QUEUE, (state) => state.delete('queuedItems'))
})
