import { put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { selectAuthUserToken } from '#/core/auth/selectors'
import { CmsService } from '#/core/cms/CmsService'
import { AsyncSaga, renewExpiredToken } from '#/core/requests/AsyncSaga'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { action } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { now } from '#/core/time'
import { loadIdOf, sortOfLoad } from '#/messaging/records'
import { messageActions, sendRequest } from '#/messaging/requests'
import { selectCurrentType, selectInProgressMessages } from '#/messaging/selectors'
import { toastUnlessOffline } from '#/messaging/tasks/toastUnlessOffline'

/** How often an upload may break off while the app is online. */
const MAX_UPLOAD_FAILURES = 5

export const sendMessage = new AsyncSaga(
  messageActions.SEND_MESSAGE,
  function* ({ params: { id, message }, meta }): SagaGenerator {
    if (!message) return
    const { data } = yield* ApiService.createChatroomMessage(id, message)
    yield* put(sendMessage.success({ message: data.data, loadId: meta?.loadId ?? false }))
  },
).catch(toastUnlessOffline('Error sending message'))

/** The file is sent as a message without text, followed by the text as a second message. */
export const sendMessageWithAttachment = new AsyncSaga(
  messageActions.SEND_MESSAGE_WITH_ATTACHMENT,
  function* ({ params: { chatroomId, type, message, file }, meta, queueId }): SagaGenerator {
    if (!file) return
    yield* renewExpiredToken()
    const token = yield* select(selectAuthUserToken)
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
  },
  { maxFailures: MAX_UPLOAD_FAILURES },
).catch(function* (error, { params }): SagaGenerator {
  // Nothing was sent: the text and the file go back to where they were written, before what has been
  // written there since.
  const { chatroomId: chatId, message: text, file } = params
  const draft = (yield* select(selectInProgressMessages))[chatId] || {}
  const message = {
    text: [text, draft.text].filter(Boolean).join('\n'),
    attachment: draft.attachment ?? file,
  }
  yield* put(action(messageActions.UPDATE_IN_PROGRESS_MESSAGE, { payload: { chatId, message } }))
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
