import { select } from 'typed-redux-saga'
import { selectAuthUserToken } from '#/core/auth/selectors'
import type { HttpResponse } from '#/core/http/HttpRequests'
import { HttpService } from '#/core/http/HttpService'
import type { Query } from '#/core/http/url'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/**
 * Sends every request about chat messages, so that it can keep cached messages up to date. There is
 * no cache yet.
 */
export const ChatMessageCache = {
  getCachedMessages: (chatId: string, url: string, query: Query) =>
    ChatMessageCache.getMessagesFromDb(chatId, url, query),

  *getMessagesFromDb(_chatId: string, url: string, query: Query): SagaGenerator<HttpResponse> {
    return yield* HttpService.get(url, query, yield* select(selectAuthUserToken))
  },

  getUnreadMessagesFromDb: (chatId: string, url: string, version: string) =>
    ChatMessageCache.getMessagesFromDb(chatId, url, { unread: true, version }),

  /** `withToken` false is for a form that carries the token itself. */
  *sendMessage(
    url: string,
    body: FormData | object,
    withToken = true,
  ): SagaGenerator<HttpResponse> {
    const token = withToken ? yield* select(selectAuthUserToken) : null
    return body instanceof FormData
      ? yield* HttpService.postFormData(url, body, {}, token)
      : yield* HttpService.post(url, body, {}, token)
  },

  *deleteMessage(url: string, _chatId: string, _messageId: string): SagaGenerator<HttpResponse> {
    return yield* HttpService.delete(url, {}, yield* select(selectAuthUserToken))
  },
}
