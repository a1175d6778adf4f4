import { call, select } from 'typed-redux-saga'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import { selectAuthUserToken } from '#/core/auth/selectors'
import { CHAT_KEY } from '#/core/cache/keys'
import {
  type CachedAnswer,
  chatEntries,
  cursorAfter,
  type Item,
  isEntryValid,
  isItem,
} from '#/core/chats/chatEntries'
import { responseStatus } from '#/core/http/HttpFailure'
import type { HttpResponse } from '#/core/http/HttpRequests'
import { HttpService } from '#/core/http/HttpService'
import { isRecord } from '#/core/http/schemas'
import type { Query } from '#/core/http/url'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { RootState } from '#/core/store/state'

/** The size of a page, and how many of a chat's newest messages the device keeps. */
export const NUMBER_OF_CACHED_MESSAGES = 20

export const messageEntries = chatEntries(CHAT_KEY)

/** An entry holds the backend's answer, or after a send or a deletion the bare list. */
function messagesIn(held: CachedAnswer | undefined): Item[] {
  const data = held?.data
  const messages = isRecord(data) ? data.messages : data
  return Array.isArray(messages) ? messages.filter(isItem) : []
}

const asList = (messages: readonly Item[]): CachedAnswer => ({
  data: messages,
  lastKey: cursorAfter(messages) ?? {},
})

const selectChatroom = (chatId: string) => (state: RootState) =>
  state.message.latestChatrooms.find(({ id }) => id === chatId)

/** Sends every request about chat messages, and keeps the newest ones of each chat on the device. */
export const ChatMessageCache = {
  /**
   * The cached first page, when nothing in the chat is unread and the page begins with the chat's
   * latest message; otherwise the backend's. Messages read on another device are not unread here.
   */
  *getCachedMessages(chatId: string, url: string, query: Query): SagaGenerator<HttpResponse> {
    const entry = yield* call(messageEntries.read, chatId)
    const room = yield* select(selectChatroom(chatId))
    const isCurrent =
      entry &&
      isEntryValid(entry) &&
      room?.unreadMessageCount === 0 &&
      messagesIn(entry.data)[0]?.sort === room.latestMessage?.sort
    return isCurrent
      ? { status: 200, data: entry.data, isCached: true }
      : yield* ChatMessageCache.getMessagesFromDb(chatId, url, query)
  },

  *getMessagesFromDb(chatId: string, url: string, query: Query): SagaGenerator<HttpResponse> {
    const response = yield* get(url, query)
    const { data } = response
    if (isRecord(data))
      yield* call(messageEntries.change, chatId, () => data as unknown as CachedAnswer)
    return response
  },

  *getUnreadMessagesFromDb(
    chatId: string,
    url: string,
    version: string,
  ): SagaGenerator<HttpResponse> {
    const response = yield* get(url, { unread: true, version })
    const unread = isRecord(response.data) ? response.data.data : undefined
    if (isRecord(unread)) yield* ChatMessageCache.updateCacheWithNewMessages(chatId, unread)
    return response
  },

  *updateCacheWithNewMessages(
    chatId: string,
    answer: Record<string, unknown>,
  ): SagaGenerator<void> {
    const received = messagesIn({ data: answer })
    if (received.length === 0) return
    const sorts = new Set(received.map(({ sort }) => sort))
    yield* call(messageEntries.change, chatId, (held: CachedAnswer | undefined) => {
      const kept = messagesIn(held).filter(({ sort }) => !sorts.has(sort))
      const merged = [...received, ...kept]
      const messages = held ? merged.slice(0, NUMBER_OF_CACHED_MESSAGES) : merged
      return { data: { ...answer, messages }, lastKey: cursorAfter(messages) }
    })
  },

  /** `withToken` false is for a form that carries the token itself. */
  *sendMessage(
    url: string,
    body: FormData | object,
    withToken = true,
  ): SagaGenerator<HttpResponse> {
    const token = withToken ? yield* select(selectAuthUserToken) : null
    const response = yield* failIfUserChanged(
      body instanceof FormData
        ? HttpService.postFormData(url, body, {}, token)
        : HttpService.post(url, body, {}, token),
    )
    // The content service sends the message itself, the backend sends it under `data`.
    const answer = isRecord(response.data) ? response.data : {}
    const created = answer.data ?? answer
    if (isItem(created))
      yield* call(messageEntries.change, created.id, (held: CachedAnswer | undefined) =>
        asList([created, ...messagesIn(held)].slice(0, NUMBER_OF_CACHED_MESSAGES)),
      )
    return response
  },

  *deleteMessage(url: string, chatId: string, messageId: string): SagaGenerator<HttpResponse> {
    const token = yield* select(selectAuthUserToken)
    let response: HttpResponse = { status: 404, data: undefined }
    try {
      response = yield* HttpService.delete(url, {}, token)
    } catch (error) {
      // Somebody else has deleted it.
      if (responseStatus(error) !== 404) throw error
    }
    yield* call(ChatMessageCache.removeMessageFromCache, chatId, messageId)
    return response
  },

  removeMessageFromCache: (chatId: string, messageId: string) =>
    messageEntries.change(chatId, (held) => {
      const messages = messagesIn(held)
      const index = messages.findIndex(({ sort }) => sort.endsWith(messageId))
      return index < 0 ? undefined : asList(messages.filter((_, at) => at !== index))
    }),
}

/** A response for the last user must not reach the cache after its removal at the sign-out. */
function* get(url: string, query: Query): SagaGenerator<HttpResponse> {
  const token = yield* select(selectAuthUserToken)
  return yield* failIfUserChanged(HttpService.get(url, query, token))
}
