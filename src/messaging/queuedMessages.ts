import { createSelector } from 'reselect'
import type { OfflineQueueItem } from '#/core/offline/actions'
import { selectSendableItems } from '#/core/offline/selectors'
import { type PendingMessage, sortOfLoad } from '#/messaging/records'
import { messageActions } from '#/messaging/requests'

type Upload = Omit<PendingMessage, 'id'> & { chatroomId: string }

function pendingOf({ id: queueId, type, params, meta }: OfflineQueueItem): PendingMessage[] {
  const loadId = meta?.loadId || ''
  if (type === messageActions.SEND_MESSAGE) return [{ ...(params as PendingMessage), loadId }]
  if (type !== messageActions.SEND_MESSAGE_WITH_ATTACHMENT) return []
  const upload = params as Upload
  const file = upload.file && { ...upload.file, queueId }
  return [{ ...upload, file, id: upload.chatroomId, sort: sortOfLoad(loadId), loadId }]
}

/** What the user has in the offline queue. It survives a restart, unlike what the slice holds. */
export const selectQueuedMessages = createSelector(selectSendableItems, (queued) =>
  queued.toArray().flatMap(pendingOf),
)
