import {
  backendUrl,
  get,
  post,
  put,
  remove,
  sendAuthenticated,
  withNewKey,
} from '#/core/api/backend'
import { userFields } from '#/core/api/user'
import { ChatMessageCache } from '#/core/chats/ChatMessageCache'
import { ChatroomUsersCache } from '#/core/chats/ChatroomUsersCache'
import { acceptStatus } from '#/core/http/acceptStatus'
import {
  all,
  flag,
  listOf,
  nothing,
  number,
  recordOf,
  type Schema,
  text,
  textOrNumber,
} from '#/core/http/schemas'
import { encoded } from '#/core/http/url'

interface MessagesRequest {
  id: string
  startAt?: string | null
  limit?: number
  unread?: boolean
  /** The chat is being opened. */
  initial?: boolean
  useCache?: boolean
  version?: string
}

const messagesUrl = (roomId: string) => backendUrl(encoded`/chatrooms/chatrooms/${roomId}/messages`)
const usersUrl = (roomId: string) => backendUrl(encoded`/chatrooms/chatrooms/${roomId}/users`)

/** A file may come without a text. */
const textOfMessage: Schema<string> = (data) => (data == null ? '' : text(data))

export const chatMessage = recordOf(
  {
    /** The chat's. */
    id: text,
    /** Unique in the chat. */
    sort: text,
    /** Who sent it. */
    userId: text,
    message: textOfMessage,
    updatedAt: textOrNumber,
  },
  {
    /** The path of an attached file at the content service. */
    attachmentId: text,
    attachmentType: text,
    // Only in conversations from before there were rooms.
    toUserId: text,
    readAt: textOrNumber,
  },
)

const messagePage = recordOf(
  {},
  {
    /** The newest first. */
    messages: listOf(chatMessage),
    /** The other one of two people; `lastRead` is the `sort` of the last message they have read. */
    user: recordOf({}, { lastRead: text }),
  },
)

/** A page from the device may be the bare list of its messages, which counts as none: it is refetched. */
const messages: Schema<ReturnType<typeof messagePage>> = (data) =>
  Array.isArray(data) ? {} : messagePage(data)

/** A member of a chatroom; `sort` ends with "_" and the member's user id. */
export const chatroomUser = recordOf(
  { sort: text },
  {
    profile: recordOf({ id: text }, { ...userFields, deleted: flag }),
    lastTimeMessageRead: textOrNumber,
  },
)

export const chatroom = recordOf(all(text, 'id', 'name', 'type'), {
  createdBy: text,
  userCount: number,
  updatedAt: textOrNumber,
  /** How many messages the signed-in user has not read. */
  unreadMessageCount: number,
  latestMessage: chatMessage,
  /** Of rooms for two only. */
  users: listOf(chatroomUser),
})

export const chatroomMembers = recordOf({ id: text, users: listOf(chatroomUser) })

export const acceptedChatPolicy = recordOf({ version: number })

export const chats = {
  /** Without a user id, the signed-in user's rooms. */
  listChatrooms: (userId?: string) => get(listOf(chatroom), '/chatrooms/chatrooms', { userId }),
  createChatroom: (fields: {
    name: string
    status?: string
    type: string
    toUserId?: string | null
  }) => post(chatroom, '/chatrooms/chatrooms', fields),
  deleteChatroom: (roomId: string) =>
    acceptStatus(404, remove(nothing, encoded`/chatrooms/chatrooms/${roomId}`)),
  setChatroomRead: (roomId: string) =>
    withNewKey(put(nothing, encoded`/chatrooms/chatrooms/${roomId}/markRead`)),

  getChatroomMessages: ({ id, initial, useCache = true, ...query }: MessagesRequest) => {
    const url = messagesUrl(id)
    if (!initial) return get(messages, encoded`/chatrooms/chatrooms/${id}/messages`, query)
    return sendAuthenticated(messages, () =>
      useCache
        ? ChatMessageCache.getCachedMessages(id, url, query)
        : ChatMessageCache.getMessagesFromDb(id, url, query),
    )
  },
  getUnreadChatroomMessages: (roomId: string, version: string) =>
    sendAuthenticated(messages, () =>
      ChatMessageCache.getUnreadMessagesFromDb(roomId, messagesUrl(roomId), version),
    ),
  createChatroomMessage: (roomId: string, message: string) =>
    sendAuthenticated(chatMessage, () =>
      ChatMessageCache.sendMessage(messagesUrl(roomId), { message }),
    ),
  deleteChatroomMessage: (roomId: string, messageId: string) =>
    sendAuthenticated(nothing, () =>
      ChatMessageCache.deleteMessage(
        messagesUrl(roomId) + encoded`/${messageId}`,
        roomId,
        messageId,
      ),
    ),

  getAllChatroomUsers: () => get(listOf(chatroomMembers), '/chatrooms/chatrooms/users'),
  getChatroomUsers: ({ id, useCache = true }: { id: string; useCache?: boolean }) =>
    sendAuthenticated(listOf(chatroomUser), () =>
      useCache
        ? ChatroomUsersCache.getCachedChatroomUsers(id, usersUrl(id))
        : ChatroomUsersCache.getChatroomUsersFromDb(id, usersUrl(id)),
    ),
  createChatroomUser: (roomId: string, userId: string, status = 'active') =>
    sendAuthenticated(nothing, () =>
      ChatroomUsersCache.createChatroomUser(usersUrl(roomId), roomId, { status, userId }),
    ),
  deleteChatroomUser: (roomId: string, userId: string) =>
    sendAuthenticated(nothing, () =>
      ChatroomUsersCache.deleteChatroomUser(usersUrl(roomId) + encoded`/${userId}`, roomId, userId),
    ),

  listAcceptedChatPolicies: () => get(listOf(acceptedChatPolicy), '/chatrooms/policies'),
  acceptChatPolicy: (version: number) =>
    post(acceptedChatPolicy, '/chatrooms/policies', { version }),
}
