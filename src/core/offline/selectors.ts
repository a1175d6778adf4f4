import { createSelector } from 'reselect'
import { selectSessionUserId } from '#/core/auth/selectors'
import type { RootState } from '#/core/store/state'

/** The name under which the file of a queued request is kept until it is sent. */
export const queuedFileName = (queueId = '') => `queued-${queueId}`

/** Of all users: a sign-out deletes the other files, and these are still to be sent. */
export const selectQueuedFileNames = (state: RootState) =>
  state.offlineQueue.queuedItems.toArray().map(({ id }) => queuedFileName(id))

/** The queue of the user who is signed in: nobody else sees or sends it. */
const selectOwnItems = createSelector(
  (state: RootState) => state.offlineQueue.queuedItems,
  selectSessionUserId,
  (items, user) => items.filter(({ madeBy = null }) => madeBy === user),
)

/** The user's requests that wait to be sent again, oldest first. */
export const selectSendableItems = createSelector(selectOwnItems, (items) =>
  items.filter(({ isSending, isRefused }) => !isSending && !isRefused),
)

/**
 * Creates a selector of the user's requests of these types that have no response yet, queued or being
 * sent, oldest first. Pages that show the user's own changes apply them to what the backend holds.
 */
export const createUnsentSelector = (...types: string[]) =>
  createSelector(selectOwnItems, (items) =>
    items.toArray().filter(({ type, isRefused }) => !isRefused && types.includes(type)),
  )

/** The user's requests that `keepRefused` keeps, oldest first. */
export const selectRefusedItems = createSelector(selectOwnItems, (items) =>
  items.toArray().filter(({ isRefused }) => isRefused),
)
