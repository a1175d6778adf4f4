import { call, put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { selectAuthUserToken } from '#/core/auth/selectors'
import { CmsService } from '#/core/cms/CmsService'
import type { OfflineQueueItem } from '#/core/offline/actions'
import { queuedFileName, selectQueuedFileNames } from '#/core/offline/selectors'
import { reporter } from '#/core/reporting/reporter'
import { AsyncSaga, renewExpiredToken } from '#/core/requests/AsyncSaga'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { type Action, action } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { now } from '#/core/time'
import { type DraftAttachment, loadIdOf, sortOfLoad } from '#/messaging/records'
import { messageActions, sendRequest } from '#/messaging/requests'
import { selectCurrentType } from '#/messaging/selectors'
import { toastUnlessOffline } from '#/messaging/tasks/toastUnlessOffline'
import { files } from '#/platform/files'

export const sendMessage = new AsyncSaga(
  messageActions.SEND_MESSAGE,
  function* ({ params: { id, message }, meta }): SagaGenerator {
    if (!message) return
    const { data } = yield* ApiService.createChatroomMessage(id, message)
    yield* put(sendMessage.success({ message: data.data, loadId: meta?.loadId ?? false }))
  },
  { retryRefused: true },
)
  .catch(function* (error, { params: { id: chatId, message: text }, meta }): SagaGenerator {
    // The form for a new chat keeps its text itself, until the chat is open.
    const isKept = meta?.globalErrors === false && !meta.isRetry
    const payload = { chatId, text: isKept ? '' : text, loadId: meta?.loadId }
    yield* put(action(messageActions.RETURN_TO_DRAFT, { payload }))
    throw error
  })
  .catch(toastUnlessOffline('Error sending message'))

/** Keeps a copy of each queued file: the system may empty the cache that it was picked into. */
export function* keepQueuedFile({
  payload: { id, type, params },
}: Action<{ payload: OfflineQueueItem }>): SagaGenerator {
  if (type !== messageActions.SEND_MESSAGE_WITH_ATTACHMENT) return
  const { file } = params as { file: DraftAttachment }
  const name = queuedFileName(id)
  yield* call(() => files.copy(file.uri, name).catch(report))
  const wasSentFirst = !(yield* select(selectQueuedFileNames)).includes(name)
  if (wasSentFirst) yield* removeQueuedFile(id)
}

function* removeQueuedFile(queueId?: string): SagaGenerator {
  yield* call(() => files.remove(queuedFileName(queueId)).catch(report))
}

const report = (error: unknown) => reporter.captureException(error)

/** An update of the app changes the addresses of its files on iPhones, but not their names. */
function* findQueuedFile(file: DraftAttachment, queueId?: string): SagaGenerator<DraftAttachment> {
  const uri = yield* call(() => files.find(queuedFileName(queueId)).catch(report))
  // Without the copy, as on a full phone, the picked file itself may still be there.
  return uri ? { ...file, uri } : file
}

/** The file is sent as a message without text, followed by the text as a second message. */
export const sendMessageWithAttachment = new AsyncSaga(
  messageActions.SEND_MESSAGE_WITH_ATTACHMENT,
  function* ({
    params: { chatroomId, type, message, file: picked },
    meta,
    queueId,
  }): SagaGenerator {
    if (!picked) return
    yield* renewExpiredToken()
    const token = yield* select(selectAuthUserToken)
    const file = yield* findQueuedFile(picked, queueId)
    const { data: sent } = yield* CmsService.sendMessageWithAttachment(file, chatroomId, token, '')
    yield* put(sendMessage.success({ message: sent, loadId: meta?.loadId ?? false }))
    if (message) {
      const sort = meta?.loadId ? sortOfLoad(meta.loadId) : now()
      // In the file's place: messages that were queued since come after both.
      yield* put({
        ...sendRequest(chatroomId, type, message, sort, `${loadIdOf(chatroomId, type, sort)}.text`),
        queueId,
      })
    }
    const received = { messages: [sent] }
    yield* put(request(messageActions.GET_CHAT_ATTACHMENTS, received, noLoadingOverlay))
    yield* put(sendMessageWithAttachment.success())
    yield* removeQueuedFile(queueId)
  },
  { isUpload: true, retryRefused: true },
).catch(function* (error, { params, queueId }): SagaGenerator {
  const { chatroomId: chatId, message: text, file } = params
  // A draft lasts until the app ends, like the cache that files are picked into: it needs no copy that stays.
  const uri = yield* call(() => files.release(queuedFileName(queueId)).catch(report))
  const payload = { chatId, text, attachment: uri ? { ...file, uri } : file }
  yield* put(action(messageActions.RETURN_TO_DRAFT, { payload }))
  throw error
})

export const deleteMessage = new AsyncSaga(
  messageActions.DELETE_MESSAGE,
  function* ({ params: { chatId, messageId } }): SagaGenerator {
    const chatType = yield* select(selectCurrentType)
    yield* ApiService.deleteChatroomMessage(chatId, messageId)
    yield* put(deleteMessage.success({ chatId, messageId, chatType }))
  },
).catch(toastUnlessOffline('Error deleting message'))
