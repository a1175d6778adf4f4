/*
 * Turns messages that name an attachment into messages that hold a local file with its size. For
 * each one the path is the same: look for a copy on the device, download it if there is none, then
 * measure it. Failures are settled message by message, so one bad file doesn't cost the others
 * theirs. The map of running downloads is shared by the callers in this module, whether they come
 * through the request or through `resolveAttachments`.
 */
import { all, call, put, select } from 'typed-redux-saga'
import { selectAuthUserToken } from '#/core/auth/selectors'
import { CmsService } from '#/core/cms/CmsService'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import {
  type ChatAttachment,
  type ChatMessageRecord,
  SCANNING,
  sentFileName,
} from '#/messaging/records'
import { messageActions } from '#/messaging/requests'
import { toastUnlessOffline } from '#/messaging/tasks/toastUnlessOffline'
import { files } from '#/platform/files'
import { pictures } from '#/platform/pictures'
import { RefusedDownload } from '#/platform/RefusedDownload'

/** A picture that the device can't read must not hold up the chat. */
const MEASURE_TIMEOUT_MS = 5000

/** Those that are running: a reload of the chat needs the same files. */
const downloads = new Map<string, Promise<string>>()

/** The device's copy of a file. Its whole id names it: many files are called "image_file.jpg". */
async function localCopy(attachmentId: string, token: string | null) {
  const name = sentFileName(attachmentId)
  // Keeps the id's path up to its last slash: "a/b/file.jpg" gives "chat/a/b/". Without a slash,
  // `lastIndexOf` gives -1, the slice is empty and the folder is "chat/".
  const folder = `chat/${attachmentId.slice(0, attachmentId.lastIndexOf('/') + 1)}`
  const kept = await files.find(name, folder)
  if (kept) return kept
  const url = CmsService.getChatroomAttachmentUrl(attachmentId, token)
  // Joins a running download of the same id or starts one. The entry goes away on failure as well,
  // so a later load can try again. The `finally` callback can't run before the `set` below, since
  // promise callbacks wait for the current code to end.
  const download =
    downloads.get(attachmentId) ??
    files.download(url, name, folder).finally(() => downloads.delete(attachmentId))
  downloads.set(attachmentId, download)
  return download
}

async function measure(uri: string, type = ''): Promise<ChatAttachment> {
  // The answer for other file types, for failed reads and for late ones: the file can still be
  // opened, but its size isn't known.
  const unknown = { uri, thumbnailUri: null, width: null, height: null }
  if (!/image|video/.test(type)) return unknown
  const read = async () => {
    if (type.includes('image')) return { ...unknown, ...(await pictures.getImageSize(uri)) }
    const { uri: thumbnailUri, width, height } = await pictures.generateThumbnail(uri)
    return { uri, thumbnailUri, width, height }
  }
  // Resolves instead of rejecting, so a slow read counts as a file of unknown size, not as a
  // failed attachment. A result that comes later is ignored.
  const late = new Promise<ChatAttachment>((resolve) =>
    setTimeout(resolve, MEASURE_TIMEOUT_MS, unknown),
  )
  return Promise.race([read().catch(() => unknown), late])
}

/** A file that the service refuses is still being scanned; a later load of the chat finds it. */
function* getChatAttachment(message: ChatMessageRecord): SagaGenerator<ChatMessageRecord> {
  const { attachmentId, attachmentType, attachment } = message
  // Returns the very same object, by which the slice recognises messages that haven't changed. An
  // `attachment` of null, left by a failure, doesn't stop here and is tried again.
  if (!attachmentId || attachmentId === SCANNING || attachment) return message
  const token = yield* select(selectAuthUserToken)
  return yield* call(async () => {
    try {
      const uri = await localCopy(attachmentId, token)
      return { ...message, attachment: await measure(uri, attachmentType) }
    } catch (error) {
      // SCANNING takes the place of the real id. getChat doesn't reuse held messages marked so,
      // and takes the service's record, with its id, instead. After other errors the id stays.
      if (error instanceof RefusedDownload) return { ...message, attachmentId: SCANNING }
      return { ...message, attachment: null }
    }
  })
}

export const getChatAttachments = new AsyncSaga(
  messageActions.GET_CHAT_ATTACHMENTS,
  function* ({ params }): SagaGenerator {
    const messages = yield* resolveAttachments(params.messages)
    yield* put(getChatAttachments.success({ messages }))
  },
).catch(toastUnlessOffline('Error getting chat attachments'))

/**
 * Runs them side by side and keeps their order. The result comes when the slowest is done.
 */
export const resolveAttachments = (messages: readonly ChatMessageRecord[]) =>
  all(messages.map((message) => call(getChatAttachment, message)))
