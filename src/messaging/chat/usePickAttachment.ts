import { useEffect, useState } from 'react'
import { useDispatch, useStore } from 'react-redux'
import type { Store } from 'redux'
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
import { UnsendableFile } from '#/platform/UnsendableFile'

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

const draftOf = (store: Store<RootState>, chatId: string) =>
  selectInProgressMessages(store.getState())[chatId] || {}

/** Changes what is typed and picked in a chat. */
export function useDraft(chatId: string) {
  const dispatch = useDispatch()
  const store = useStore<RootState>()
  return (change: Partial<Exclude<InProgressMessage, ''>>) => {
    // Picking takes time, in which more may have been typed.
    const payload = { chatId, message: { ...draftOf(store, chatId), ...change } }
    dispatch(action(messageActions.UPDATE_IN_PROGRESS_MESSAGE, { payload }))
  }
}

/** Longer than a picker takes to cover the chat, so that nothing moves before. */
const PICKER_OPENS_MS = 1000

/** Whether to show that the file of this picker is still loading. */
export function useIsArriving(picker: object | undefined) {
  const [shown, setShown] = useState<object>()
  useEffect(() => {
    const timer = setTimeout(() => setShown(picker), PICKER_OPENS_MS)
    return () => clearTimeout(timer)
  }, [picker])
  return picker !== undefined && picker === shown
}

/** Press handlers that attach a file to the chat's draft. */
export function usePickAttachment(chatId: string) {
  const dispatch = useDispatch()
  const store = useStore<RootState>()
  const changeDraft = useDraft(chatId)

  const attach = (pick: () => Promise<DraftAttachment | null>) => () =>
    withMediaLibrary(store, async () => {
      // The system cancels a second picker at once.
      if (draftOf(store, chatId).picker) return
      const picker = {}
      changeDraft({ picker })
      let attachment: DraftAttachment | null = null
      let problem = ''
      try {
        attachment = await pick()
      } catch (error) {
        problem = error instanceof UnsendableFile ? error.message : 'This file cannot be attached'
      }
      // A file from a cloud drive loads for a while after the picker has closed. The user may have removed it by then.
      if (draftOf(store, chatId).picker !== picker) return
      changeDraft({ picker: undefined, ...(attachment && { attachment }) })
      if (problem)
        dispatch(notificationAction({ type: NOTIFICATION_TYPES.NEGATIVE, description: problem }))
    })
  return { attachDocument: attach(pickDocument), attachMedia: attach(pickMedia) }
}
