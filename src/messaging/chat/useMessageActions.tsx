import { useStore } from 'react-redux'
import { actionTypes, type SheetAction, showActionSheet } from '#/components/sheets/showActionSheet'
import { request } from '#/core/requests/request'
import type { RootState } from '#/core/store/state'
import { Clipboard } from '#/design/icons/Clipboard'
import { Close } from '#/design/icons/Close'
import { Download } from '#/design/icons/Download'
import { TrashCan } from '#/design/icons/TrashCan'
import type { DisplayMessage } from '#/messaging/chat/chatMessages'
import { downloadAttachment, isMedia } from '#/messaging/chat/downloadAttachment'
import { messageIdOf } from '#/messaging/records'
import { messageActions } from '#/messaging/requests'
import { clipboard } from '#/platform/clipboard'
import { isRecruiterSelector, loggedInUserIdSelector } from '#/profile/selectors'

export interface MessageActions {
  /** What a long press offers; `setSelected` marks the message meanwhile. */
  openActionSheet(message: DisplayMessage, setSelected: (isSelected: boolean) => void): void
  downloadAttachment(message: DisplayMessage): void
}

/** Made once for all messages of a chat: a list of thousands must not subscribe to the store with each. */
export function useMessageActions(chatId: string): MessageActions {
  const store = useStore<RootState>()

  return {
    downloadAttachment: ({ record }) => downloadAttachment(store, record),
    openActionSheet({ record, pending }, setSelected) {
      const state = store.getState()
      const canDeleteMessage =
        record.userId === loggedInUserIdSelector(state) || isRecruiterSelector(state)
      const isAttachment = Boolean(record.attachmentId)
      const noun = isAttachment ? 'Attachment' : 'Message'
      const actions: SheetAction[] = []
      // A message that the service doesn't have yet has no id to delete it by.
      if (canDeleteMessage && !pending) {
        const deleted = { chatId, messageId: messageIdOf(record.sort) }
        actions.push({
          title: `Delete ${noun}`,
          icon: <TrashCan />,
          type: actionTypes.DESTRUCTIVE,
          action: () => store.dispatch(request(messageActions.DELETE_MESSAGE, deleted)),
        })
      }
      if (isAttachment)
        actions.push({
          title: `${isMedia(record) ? 'Save' : 'Open'} Attachment`,
          icon: <Download />,
          action: () => downloadAttachment(store, record),
        })
      else
        actions.push({
          title: 'Copy Message',
          icon: <Clipboard />,
          action: () => {
            void clipboard.set(record.message)
            setSelected(false)
          },
        })
      actions.push({
        title: 'Cancel',
        icon: <Close />,
        type: actionTypes.CANCEL,
        action: () => setSelected(false),
      })
      setSelected(true)
      void showActionSheet({ actions })
    },
  }
}
