import { Record, type RecordOf } from 'immutable'
import type { RequestAction } from '#/core/requests/request'
import { type ActionType, actionType, type RequestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import { keepIfEqual } from '#/core/utils/keepIfEqual'
import { mergeBySort } from '#/messaging/mergeBySort'
import {
  type AcceptedChatPolicy,
  type ChatMember,
  type ChatMessageRecord,
  type ChatPolicy,
  type Chatroom,
  type ChatroomUser,
  type InProgressMessage,
  messageIdOf,
  type PendingMessage,
} from '#/messaging/records'
import { type MessageType, messageActions } from '#/messaging/requests'

interface MessageFields {
  latestChatrooms: readonly Chatroom[]
  /** The latest messages of conversations from before there were rooms. */
  latestMessages: readonly ChatMessageRecord[]
  /** Of the open chat, in no particular order. */
  messages: readonly ChatMessageRecord[]
  /** What was held of the open chat before it was loaded again; shown until that has succeeded. */
  staleMessages: readonly ChatMessageRecord[]
  /** Drafts by the id of the chat. */
  inProgressMessages: { readonly [chatId: string]: InProgressMessage | undefined }
  /** The chat on screen. */
  currentId: string | null
  currentType: MessageType | null
  currentUsers: readonly ChatMember[]
  /** Where the next older page begins, as a JSON cursor; false after the last one. */
  messagesLastKey: string | false | null
  /** The `sort` of the newest message when the newest page was last loaded. */
  loadedUpTo: string
  pending: readonly PendingMessage[]
  latestChatPolicy: ChatPolicy | null
  latestAcceptedChatPolicy: AcceptedChatPolicy | null
  /** The `sort` of the last message that the other one of two people has read. */
  directLastReadMessage: string | null
  /** By the id of the room. */
  chatroomUsersMap: { readonly [id: string]: ChatroomUser[] | undefined }
}

export type MessageState = RecordOf<MessageFields>

declare module '#/core/store/state' {
  interface RootState {
    message: MessageState
  }
}

export const MessageState = Record<MessageFields>({
  latestChatrooms: [],
  latestMessages: [],
  messages: [],
  staleMessages: [],
  inProgressMessages: {},
  currentId: null,
  currentType: null,
  currentUsers: [],
  messagesLastKey: null,
  loadedUpTo: '',
  pending: [],
  latestChatPolicy: null,
  latestAcceptedChatPolicy: null,
  directLastReadMessage: null,
  chatroomUsersMap: {},
})

const merge = (state: MessageState, incoming: readonly ChatMessageRecord[]) =>
  state.update('messages', (held) => mergeBySort(held, incoming))

const ofOpenChat = (state: MessageState, messages: readonly ChatMessageRecord[]) =>
  messages.filter(({ id }) => id === state.currentId)

/** The type of a request's own action, which the slice handles before its saga runs. */
const started = <P>(type: RequestType<P, unknown>) =>
  actionType(type) as ActionType<RequestAction<P>>

/** The service counts a chat's messages as read once they are loaded; the next list follows later. */
const markRead = (state: MessageState, chatId: string) =>
  state.latestChatrooms.some(({ id, unreadMessageCount }) => id === chatId && unreadMessageCount)
    ? state.update('latestChatrooms', (rooms) =>
        rooms.map((room) => (room.id === chatId ? { ...room, unreadMessageCount: 0 } : room)),
      )
    : state

const withDraft = (state: MessageState, chatId: string, draft: InProgressMessage) =>
  state.update('inProgressMessages', (drafts) => ({ ...drafts, [chatId]: draft }))

const joinLines = (...texts: string[]) => texts.filter(Boolean).join('\n')

const greatest = (a: ChatMessageRecord | undefined, b: ChatMessageRecord) =>
  a && a.sort > b.sort ? a : b

export const message = slice(MessageState(), (on) => {
  on(messageActions.GET_LATEST_MESSAGES, (state, { chatrooms, messages = [] }) =>
    state.merge({
      latestChatrooms: keepIfEqual(state.latestChatrooms, chatrooms),
      latestMessages: keepIfEqual(state.latestMessages, messages),
    }),
  )
  on(messageActions.GET_ALL_CHATROOM_USERS, (state, rooms) =>
    state.set('chatroomUsersMap', Object.fromEntries(rooms.map(({ id, users }) => [id, users]))),
  )
  on(messageActions.CREATE_CHATROOM, (state, { chat }) =>
    state.update('latestChatrooms', (rooms) =>
      rooms.some(({ id }) => id === chat.id) ? rooms : [...rooms, chat],
    ),
  )

  on.action(started(messageActions.GET_CHAT), (state, { params: { id, type, initial } }) => {
    if (!initial) return state
    // The chat that was open last shows at once what it held.
    const staleMessages = allMessages(state).filter((one) => one.id === id)
    const opened = state.merge({ currentId: id, currentType: type, messages: [], staleMessages })
    return staleMessages.length
      ? opened
      : opened.merge({ messagesLastKey: null, currentUsers: [], directLastReadMessage: null })
  })
  on(messageActions.GET_CHAT, (state, loaded) => {
    if (loaded?.id !== state.currentId) return state
    const { messages, lastKey, type, users, isNextPage } = loaded
    const base = isNextPage ? state.set('messages', allMessages(state)) : state
    return merge(markRead(base, loaded.id), messages).merge({
      staleMessages: [],
      messagesLastKey: lastKey ? JSON.stringify(lastKey) : false,
      loadedUpTo: isNextPage ? state.loadedUpTo : (messages[0]?.sort ?? ''),
      currentType: type,
      currentUsers: users,
    })
  })
  on(messageActions.GET_CHAT_ATTACHMENTS, (state, { messages }) => {
    const replaceIn = (held: readonly ChatMessageRecord[]) => {
      // A message may have been deleted while its file was loading.
      const sorts = new Set(held.map(({ sort }) => sort))
      // Most messages have no attachment and come back as they were.
      const isChanged = (one: ChatMessageRecord) => sorts.has(one.sort) && !held.includes(one)
      return mergeBySort(held, ofOpenChat(state, messages).filter(isChanged))
    }
    return state.update('messages', replaceIn).update('staleMessages', replaceIn)
  })
  on(messageActions.GET_CHAT_POLLING, (state, polled) => {
    const { id, messages, users, directLastReadMessage, loadedUpTo } = polled
    if (!messages || id !== state.currentId) return state
    return merge(markRead(state, id), messages).merge({
      currentUsers: keepIfEqual(state.currentUsers, users ?? state.currentUsers),
      directLastReadMessage: directLastReadMessage ?? state.directLastReadMessage,
      loadedUpTo: loadedUpTo ?? state.loadedUpTo,
    })
  })
  on.action(messageActions.CLEAR_CHAT, (state, { payload }) =>
    payload && payload.chatId !== state.currentId
      ? state
      : state.merge({ currentId: null, currentType: null }),
  )

  on.action(started(messageActions.SEND_MESSAGE), (state, { params, meta }) => {
    const { id, type, message: text, sort = 0 } = params
    const loadId = meta?.loadId
    if (!text || !loadId) return state
    return state.update('pending', (pending) => [
      ...pending.filter((one) => one.loadId !== loadId),
      { id, type, sort, message: text, loadId },
    ])
  })
  on(messageActions.SEND_MESSAGE, (state, { message: sent, loadId }) =>
    merge(
      state.update('pending', (pending) => pending.filter((one) => one.loadId !== loadId)),
      ofOpenChat(state, [sent]),
    ),
  )
  on(messageActions.DELETE_MESSAGE, (state, { chatId, messageId }) => {
    const isOther = ({ id, sort }: ChatMessageRecord) =>
      id !== chatId || messageIdOf(sort) !== messageId
    const next = state
      .update('messages', (messages) => messages.filter(isOther))
      .update('staleMessages', (messages) => messages.filter(isOther))
    const latestMessage = allMessages(next)
      .filter(({ id }) => id === chatId)
      .reduce<ChatMessageRecord | undefined>(greatest, undefined)
    return next.update('latestChatrooms', (rooms) =>
      rooms.map((room) => (room.latestMessage?.id === chatId ? { ...room, latestMessage } : room)),
    )
  })

  on.action(messageActions.UPDATE_IN_PROGRESS_MESSAGE, (state, { payload }) =>
    withDraft(state, payload.chatId, payload.message),
  )
  on.action(messageActions.RESET_IN_PROGRESS_MESSAGE, (state, { payload }) =>
    withDraft(state, payload.chatId, ''),
  )
  on.action(messageActions.RETURN_TO_DRAFT, (state, { payload }) => {
    const { chatId, text, attachment, loadId } = payload
    const {
      text: written = '',
      returned: last = '',
      ...draft
    } = state.inProgressMessages[chatId] || {}
    // Several that were refused come back in their order.
    const before = `${written}\n`.startsWith(`${last}\n`) ? last : ''
    const returned = joinLines(before, text)
    const next = {
      ...draft,
      text: joinLines(returned, written.slice(before.length).replace(/^\n/, '')),
      attachment: draft.attachment ?? attachment,
      returned,
    }
    return withDraft(state, chatId, next).update('pending', (pending) =>
      pending.filter((one) => one.loadId !== loadId),
    )
  })

  on(messageActions.GET_CHAT_POLICIES, (state, { chatPolicies, acceptedChatPolicies }) =>
    state.merge({
      latestChatPolicy: chatPolicies[0] ?? null,
      latestAcceptedChatPolicy: acceptedChatPolicies[0] ?? null,
    }),
  )
  on(messageActions.ACCEPT_CHAT_POLICY, (state, accepted) =>
    state.set('latestAcceptedChatPolicy', accepted),
  )
})

/** All that is held of the open chat. */
export function allMessages({
  staleMessages,
  messages,
}: Pick<MessageFields, 'staleMessages' | 'messages'>) {
  return staleMessages.length ? mergeBySort(staleMessages, messages) : messages
}
