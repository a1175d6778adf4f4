import { requestType } from '#/core/requests/requestType'
import type { ChatMessageRecord, Chatroom, ChatroomMembers } from '#/messaging/records'

/** What kind of chat is open: with one person, or in a room. */
export const messageType = { DIRECT: 'DIRECT', CHATROOM: 'CHATROOM' } as const

export type MessageType = keyof typeof messageType

export const messageActions = {
  /** Reloads the list of chats; with `updateUsers` also who is in them. */
  GET_LATEST_MESSAGES: requestType<
    { updateUsers?: boolean } | undefined,
    { chatrooms: Chatroom[]; messages?: ChatMessageRecord[] }
  >('GET_LATEST_MESSAGES'),
  GET_ALL_CHATROOM_USERS: requestType<undefined, ChatroomMembers[]>('GET_ALL_CHATROOM_USERS'),
  GET_USERS_CHATROOMS: requestType<{ user: { id: string } }, Chatroom[]>(
    'GET_SELECTED_USER_CHATROOMS',
  ),
  ADD_CHATROOM_MEMBER: requestType<{ userId: string; chatId: string }>('ADD_CHATROOM_MEMBER'),
  REMOVE_CHATROOM_MEMBER: requestType<{ userId: string; chatId: string }>('REMOVE_CHATROOM_MEMBER'),
  GET_CHAT_POLLING: requestType<{ id: string; type: MessageType }>('GET_CHAT_POLLING'),
  SEND_MESSAGE: requestType<
    /** `sort` is when it was sent, in milliseconds. */
    { id: string; type: MessageType; sort?: number; message: string },
    { message: ChatMessageRecord; loadId: string | false }
  >('SEND_MESSAGE'),
  INITIALIZE_MESSAGES: requestType('INITIALIZE_MESSAGES'),
  CREATE_CHATROOM: requestType<
    { chatName: string; type: Chatroom['type']; toUserId: string },
    { chat: Chatroom }
  >('CREATE_CHATROOM'),
  /** Opens the chat with a person, which is begun when there is none. */
  NAVIGATE_TO_CHAT: requestType<{ userId: string; chatType: MessageType; chatId?: string }>(
    'NAVIGATE_TO_CHAT',
  ),
}
