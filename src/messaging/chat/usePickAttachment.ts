import { useDispatch, useStore } from 'react-redux'
import { NOTIFICATION_TYPES, notificationAction } from '#/core/common/actions'
import { action } from '#/core/requests/requestType'
import type { RootState } from '#/core/store/state'
import { withMediaLibrary } from '#/messaging/chat/downloadAttachment'
import { attachmentType, type DraftAttachment, type InProgressMessage } from '#/messaging/records'
import { messageActions } from '#/messaging/requests'
import { selectInProgressMessages } from '#/messaging/selectors'
import { documentPicker } from '#/platform/documentPicker'
import { imagePicker } from '#/platform/imagePicker'
import { pictures } from '#/platform/pictures'

/** From the file's name; the addresses of pickers often have none. */
const extensionOf = (name = '', mimeType = '') =>
  /\.(\w+)$/.exec(name)?.[1] ?? mimeType.split('/')[1] ?? ''

async function pickDocument(): Promise<DraftAttachment | null> {
  const picked = await documentPicker.choose()
  if (!picked) return null
  const { uri, name, mimeType } = picked
  return { uri, name, type: attachmentType.FILE, extension: extensionOf(name, mimeType) }
}

async function pickMedia(): Promise<DraftAttachment | null> {
  const picked = await imagePicker.choose({ media: 'both' })
  if (!picked) return null
  const { uri, type, name, mimeType, width, height } = picked
  const extension = extensionOf(name, mimeType)
  const file = { uri, type, extension, name: `${type}_file.${extension}` }
  if (type === attachmentType.IMAGE) return { ...file, thumbnailUri: null, width, height }
  const { uri: thumbnailUri, ...size } = await pictures.generateThumbnail(uri)
  return { ...file, ...size, thumbnailUri }
}

/** Changes what is typed and picked in a chat. */
export function useDraft(chatId: string) {
  const dispatch = useDispatch()
  const store = useStore<RootState>()
  return (change: Partial<Exclude<InProgressMessage, ''>>) => {
    // Picking takes time, in which more may have been typed.
    const draft = selectInProgressMessages(store.getState())[chatId] || {}
    const payload = { chatId, message: { ...draft, ...change } }
    dispatch(action(messageActions.UPDATE_IN_PROGRESS_MESSAGE, { payload }))
  }
}

/** Press handlers that attach a file to the chat's draft. */
export function usePickAttachment(chatId: string) {
  const dispatch = useDispatch()
  const store = useStore<RootState>()
  const changeDraft = useDraft(chatId)

  const attach = (pick: () => Promise<DraftAttachment | null>) => () =>
    withMediaLibrary(store, async () => {
      try {
        const attachment = await pick()
        if (attachment) changeDraft({ attachment })
      } catch {
        const description = 'This file cannot be attached'
        dispatch(notificationAction({ type: NOTIFICATION_TYPES.NEGATIVE, description }))
      }
    })
  return { attachDocument: attach(pickDocument), attachMedia: attach(pickMedia) }
}
