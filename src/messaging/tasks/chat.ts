import { all, call, put, select } from 'typed-redux-saga'
import { ACTION, CATEGORY } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { ApiService } from '#/core/api/ApiService'
import type { PageCursor } from '#/core/api/backend'
import { NUMBER_OF_CACHED_MESSAGES } from '#/core/chats/ChatMessageCache'
import { responseStatus } from '#/core/http/HttpFailure'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { inBackground, noLoadingOverlay, request } from '#/core/requests/request'
import { action } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { RootState } from '#/core/store/state'
import { now } from '#/core/time'
import {
  type ChatMember,
  type ChatMessageRecord,
  type ChatroomUser,
  SCANNING,
  userIdOf,
} from '#/messaging/records'
import { type MessageType, messageActions, messageType } from '#/messaging/requests'
import { selectChatroom, selectCurrentId, selectLastKey } from '#/messaging/selectors'
import { allMessages } from '#/messaging/slice'
import { getChatAttachments, resolveAttachments } from '#/messaging/tasks/attachments'
import { leaveChat } from '#/messaging/tasks/leaveChat'
import { reloadList } from '#/messaging/tasks/list'
import { toastUnlessOffline } from '#/messaging/tasks/toastUnlessOffline'
import { build } from '#/platform/build'

const version = build.appVersion

const withIds = (users: readonly ChatroomUser[]): ChatMember[] =>
  users.map((user) => ({ ...user, id: userIdOf(user.sort) }))

interface Page {
  messages: ChatMessageRecord[]
  lastKey?: PageCursor
  isCached?: boolean
}

const selectMessages = ({ message }: RootState) => allMessages(message)

const isBeingScanned = (one: ChatMessageRecord | undefined) => one?.attachmentId === SCANNING

/** Whether a file of the newest page is being scanned. */
const selectIsScanning = (state: RootState) =>
  [...selectMessages(state)]
    .sort((a, b) => (a.sort < b.sort ? 1 : -1))
    .slice(0, NUMBER_OF_CACHED_MESSAGES)
    .some(isBeingScanned)

function* getMessages(
  id: string,
  startAt: string | null,
  source: { initial: boolean; useCache: boolean },
): SagaGenerator<Page> {
  const limit = NUMBER_OF_CACHED_MESSAGES
  const { data, isCached } = yield* ApiService.getChatroomMessages({
    id,
    startAt,
    limit,
    version,
    ...source,
  })
  return { messages: data.data.messages ?? [], lastKey: data.lastKey, isCached }
}

export const getChat = new AsyncSaga(
  messageActions.GET_CHAT,
  function* ({ params: { id, type, initial = false, useCache = false } }): SagaGenerator {
    const startedAt = now()
    const cursor = initial ? null : yield* select(selectLastKey)
    if (!initial && !cursor) {
      yield* put(getChat.success())
      return
    }
    const source = { initial, useCache: initial && useCache }
    const { page, members } = yield* all({
      page: call(getMessages, id, cursor || null, source),
      members: call(ApiService.getChatroomUsers, { id }),
    })
    const loaded =
      page.isCached && page.messages.length === 0
        ? yield* getMessages(id, null, { initial: false, useCache: false })
        : page
    // The messages held already have their downloaded files, but for those that were being scanned.
    const complete = (yield* select(selectMessages)).filter((one) => !isBeingScanned(one))
    const held = new Map(complete.map((one) => [one.sort, one]))
    const messages = loaded.messages.map((one) => held.get(one.sort) ?? one)
    const users = withIds(members.data.data)
    const { lastKey, isCached } = loaded
    yield* put(getChat.success({ id, type, messages, lastKey, users, isNextPage: !initial }))
    // The device's copy may hold messages that others have deleted since.
    if (isCached && id === (yield* select(selectCurrentId)))
      yield* put(request(messageActions.GET_CHAT, { id, type, initial: true }, inBackground))

    const shownAt = now()
    yield* runAsyncSaga(getChatAttachments.REQUEST, { messages }, noLoadingOverlay)
    if (initial) yield* logInitialPageLoadEvent(type, messages, startedAt, shownAt)
  },
).catch(function* (error, { params: { id }, meta }): SagaGenerator {
  const isOpen = id === (yield* select(selectCurrentId))
  if (responseStatus(error) === 404) {
    yield* put(getChat.error('Chatroom not found', isOpen))
    if (isOpen) yield* leaveChat(id)
  } else yield* put(getChat.error('Error getting chat', isOpen && meta?.globalErrors !== false))
})

function* logInitialPageLoadEvent(
  type: MessageType,
  messages: readonly ChatMessageRecord[],
  startedAt: number,
  shownAt: number,
): SagaGenerator {
  const endedAt = now()
  const seconds = (from: number, to: number) => (to - from) / 1000
  const value = {
    messageLoadTime: seconds(startedAt, shownAt),
    attachmentLoadTime: seconds(shownAt, endedAt),
    totalLoadTime: seconds(startedAt, endedAt),
    messageCount: messages.length,
    messageAttachmentCount: messages.filter(({ attachmentId }) => attachmentId).length,
    messageType: type,
  }
  const stats = { category: CATEGORY.CHAT, action: ACTION.CHAT_PAGE_STATS, value }
  yield* put(request(analyticsActions.LOG_EVENT, stats, noLoadingOverlay))
}

export const getChatPolling = new AsyncSaga(
  messageActions.GET_CHAT_POLLING,
  function* ({ params: { id, type } }): SagaGenerator {
    const { data } = (yield* ApiService.getUnreadChatroomMessages(id, version)).data
    const directLastReadMessage = data.user?.lastRead
    if (type === messageType.DIRECT) {
      const { messages } = data
      yield* put(getChatPolling.success({ id, type, messages, directLastReadMessage }))
      return
    }
    const members = yield* ApiService.getChatroomUsers({ id, useCache: false })
    const users = withIds(members.data.data)
    const newest = yield* getNewestIfMissed(id)
    const loadedUpTo = newest[0]?.sort
    const held = new Map((yield* select(selectMessages)).map((one) => [one.sort, one]))
    const missed = newest.filter(({ sort }) => !held.has(sort))
    const messages = [...(data.messages ?? []), ...missed]
    // The texts are there at once, whatever the attachments take.
    yield* put(
      getChatPolling.success({ id, type, messages, users, directLastReadMessage, loadedUpTo }),
    )
    // Their tiles stay as they are until the files have loaded.
    const scanned = newest.filter(({ sort }) => isBeingScanned(held.get(sort)))
    const received = [...messages, ...scanned].filter(({ attachmentId }) => attachmentId)
    if (received.length)
      yield* put(getChatAttachments.success({ messages: yield* resolveAttachments(received) }))
  },
)
  .catch(function* (error, { params: { id } }): SagaGenerator {
    if (responseStatus(error) !== 404) throw error
    // The chat was deleted, or the user is no longer in it. A poll must not take the user away from
    // another screen: once the chat's own screen is in front, it loads the chat again, fails and opens
    // the list.
    yield* reloadList()
    yield* put(action(messageActions.CLEAR_CHAT, { payload: { chatId: id } }))
  })
  .catch(toastUnlessOffline('Error polling for chat'))

/**
 * Loads the newest page when the list of chats names a newer message than that page had: a poll for
 * unread messages misses those that were sent or read on another device, or whose response was lost.
 * Also while a file is being scanned, since no message follows the end of a scan.
 */
function* getNewestIfMissed(id: string): SagaGenerator<ChatMessageRecord[]> {
  const latest = (yield* select(selectChatroom))?.latestMessage
  const loadedUpTo = yield* select(({ message }) => message.loadedUpTo)
  const isMissed = latest && latest.sort > loadedUpTo
  if (!isMissed && !(yield* select(selectIsScanning))) return []
  const { messages, lastKey } = yield* getMessages(id, null, { initial: true, useCache: false })
  if (!lastKey || messages.some(({ sort }) => sort <= loadedUpTo)) return messages
  // More than a page is missing: only a reload leaves no gap. The next poll repeats one that failed.
  const chat = { id, type: messageType.CHATROOM, initial: true }
  yield* put(request(messageActions.GET_CHAT, chat, noLoadingOverlay))
  return []
}
