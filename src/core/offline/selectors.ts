import { createSelector } from 'reselect'
import { selectSessionUserId } from '#/core/auth/selectors'
import type { RootState } from '#/core/store/state'

export const selectOfflineQueue = (state: RootState) => state.offlineQueue
const selectOfflineQueueItems = (state: RootState) => state.offlineQueue.queuedItems
export const selectOfflineQueueCount = (state: RootState) => state.offlineQueue.queuedItems.size

/** The queued requests of one type. */
export const createOfflineQueueSelector = (type: string) =>
  createSelector(selectOfflineQueueItems, (items) => items.filter((item) => item.type === type))

/** Queued requests are only sent while the user who made them is signed in. */
export const selectSendableItems = createSelector(
  selectOfflineQueueItems,
  selectSessionUserId,
  (items, user) => items.filter(({ madeBy = null }) => madeBy === user),
)
