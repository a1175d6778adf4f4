import { call, put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { selectAuthUserToken } from '#/core/auth/selectors'
import { CmsService } from '#/core/cms/CmsService'
import { connectionActions } from '#/core/offline/actions'
import { AsyncSaga, renewExpiredToken } from '#/core/requests/AsyncSaga'
import { noLoadingOverlay, type RequestMeta, request } from '#/core/requests/request'
import { action } from '#/core/requests/requestType'
import { NETWORK_ERROR } from '#/core/requests/SagaError'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { RootState } from '#/core/store/state'
import { now } from '#/core/time'
import { selectQueuedMessages } from '#/messaging/queuedMessages'
import { loadIdOf, sortOfLoad } from '#/messaging/records'
import { type MessageType, messageActions } from '#/messaging/requests'
import { selectCurrentType, selectInProgressMessages } from '#/messaging/selectors'
import { toastUnlessOffline } from '#/messaging/tasks/toastUnlessOffline'

/** A message of its own: what is sent waits for a network, also over a restart. */
export function sendRequest(
  id: string,
  type: MessageType,
  message: string,
  sort = now(),
  loadId = loadIdOf(id, type, sort),
) {
  const flags = { globalLoad: false, retryOnFail: true, loadId }
  return request(messageActions.SEND_MESSAGE, { id, type, sort, message }, flags)
}

/** The last send of each chat, so that the next one arrives after it. */
const lastSends = new Map<string, Promise<void>>()

const selectHasQueuedBefore = (chatId: string, sort: number) => (state: RootState) =>
  selectQueuedMessages(state).some((one) => one.id === chatId && one.sort < sort)

/** Sends a message after those that were written before it in its chat. */
function* sendInOrder<T>(
  chatId: string,
  sort: number,
  meta: RequestMeta | undefined,
  send: () => SagaGenerator<T>,
): SagaGenerator<T> {
  const before = lastSends.get(chatId)
  let end = () => {}
  lastSends.set(chatId, new Promise((resolve) => (end = resolve)))
  try {
    if (before) yield* call(() => before)
    // It must not overtake messages that still wait for a network.
    if (!meta?.isRetry && (yield* select(selectHasQueuedBefore(chatId, sort)))) {
      yield* put(request(connectionActions.RETRY_CONNECTION, undefined, noLoadingOverlay))
      throw new Error(NETWORK_ERROR)
    }
    return yield* send()
  } finally {
    end()
  }
}

export const sendMessage = new AsyncSaga(
  messageActions.SEND_MESSAGE,
  function* ({ params: { id, message, sort = now() }, meta }): SagaGenerator {
    if (!message) return
    // The draft may be the next message: this one was queued, or written elsewhere.
    const draft = (yield* select(selectInProgressMessages))[id]
    if (!meta?.isRetry && draft && draft.text === message)
      yield* put(action(messageActions.RESET_IN_PROGRESS_MESSAGE, { payload: { chatId: id } }))
    const { data } = yield* sendInOrder(id, sort, meta, () =>
      ApiService.createChatroomMessage(id, message),
    )
    yield* put(sendMessage.success({ message: data.data, loadId: meta?.loadId ?? false }))
  },
).catch(toastUnlessOffline('Error sending message'))

/** The file is sent as a message without text, followed by the text as a second message. */
export const sendMessageWithAttachment = new AsyncSaga(
  messageActions.SEND_MESSAGE_WITH_ATTACHMENT,
  function* ({ params: { chatroomId, type, message, file }, meta }): SagaGenerator {
    if (!file) return
    if (!meta?.isRetry)
      yield* put(
        action(messageActions.RESET_IN_PROGRESS_MESSAGE, { payload: { chatId: chatroomId } }),
      )
    const sort = meta?.loadId ? sortOfLoad(meta.loadId) : now()
    const { data: sent } = yield* sendInOrder(chatroomId, sort, meta, function* () {
      yield* renewExpiredToken()
      const token = yield* select(selectAuthUserToken)
      return yield* CmsService.sendMessageWithAttachment(file, chatroomId, token, '')
    })
    yield* put(sendMessage.success({ message: sent, loadId: meta?.loadId ?? false }))
    if (message) {
      // As old as the file, and requested before the success lets the offline queue go on: messages that
      // were queued since come after it.
      const loadId = `${loadIdOf(chatroomId, type, sort)}.text`
      yield* put(sendRequest(chatroomId, type, message, sort, loadId))
    }
    const received = { messages: [sent] }
    yield* put(request(messageActions.GET_CHAT_ATTACHMENTS, received, noLoadingOverlay))
    yield* put(sendMessageWithAttachment.success())
  },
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
