import isEqual from 'fast-deep-equal'
import { List, Record, type RecordOf } from 'immutable'
import { commonActions } from '#/core/common/actions'
import { type OfflineQueueItem, queueActions } from '#/core/offline/actions'
import { storeActions } from '#/core/store/actions'
import { slice } from '#/core/store/slice'

interface OfflineQueueFields {
  /** Oldest first. */
  queuedItems: List<OfflineQueueItem>
  /** Being sent. Those that the app finds at its start were cut off when it ended. */
  sending: List<OfflineQueueItem>
}

type OfflineQueueState = RecordOf<OfflineQueueFields>

declare module '#/core/store/state' {
  interface RootState {
    offlineQueue: OfflineQueueState
  }
}

const OfflineQueueState = Record<OfflineQueueFields>({
  queuedItems: List(),
  sending: List(),
})

const isRequest = (item?: Partial<OfflineQueueItem> | null) => typeof item?.type === 'string'

export const offlineQueue = slice(OfflineQueueState(), (on) => {
  on.action(queueActions.ADD_TO_QUEUE, (state, { payload }) =>
    state.update('queuedItems', (items) =>
      // A second press on the button of a form, which keeps its values until they are sent.
      isEqual(items.last(), payload) ? items : items.push(payload),
    ),
  )
  on.action(queueActions.REMOVE_FROM_QUEUE, (state, { item }) =>
    state.update('queuedItems', (items) => items.filter((queued) => queued !== item)),
  )
  on.action(queueActions.SENDING, (state, { payload }) =>
    state.update('sending', (items) => items.push(payload)),
  )
  on.action(commonActions.REMOVE_LOAD, (state, { id, meta }) =>
    state.sending.size && meta?.loadId
      ? state.update('sending', (items) =>
          items.filter((item) => item.type !== id || item.meta?.loadId !== meta.loadId),
        )
      : state,
  )
  // Invalid entries of a corrupt stored record would make every replay throw.
  on.action(storeActions.REHYDRATE, (state) =>
    state
      .update('queuedItems', (items) => state.sending.concat(items).filter(isRequest))
      .delete('sending'),
  )
  on.action(queueActions.CLEAR_QUEUE, (state) => state.delete('queuedItems'))
})
