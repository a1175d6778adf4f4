import { createSelector } from 'reselect'
import { selectSessionUserId } from '#/core/auth/selectors'
import type { RootState } from '#/core/store/state'

const selectOfflineQueueItems = (state: RootState) => state.offlineQueue.queuedItems

/** Queued requests are only sent while the user who made them is signed in. */
export const selectSendableItems = createSelector(
  selectOfflineQueueItems,
  selectSessionUserId,
  (items, user) => items.filter(({ madeBy = null }) => madeBy === user),
)
