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

/**
 * Creates a selector of the user's requests of these types that have no response yet, queued or being
 * sent, oldest first. Pages that show the user's own changes apply them to what the backend holds.
 */
export const createUnsentSelector = (...types: string[]) =>
  createSelector(
    selectSendableItems,
    (state: RootState) => state.offlineQueue.sending,
    selectSessionUserId,
    (queued, sending, user) =>
      [...sending.filter(({ madeBy = null }) => madeBy === user), ...queued].filter(({ type }) =>
        types.includes(type),
      ),
  )
