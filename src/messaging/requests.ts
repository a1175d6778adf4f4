import { requestType } from '#/core/requests/requestType'

/** What kind of chat is open: with one person, or in a room. */
export const messageType = { DIRECT: 'DIRECT', CHATROOM: 'CHATROOM' } as const

export type MessageType = keyof typeof messageType

export const messageActions = {
  GET_LATEST_MESSAGES: requestType<{ updateUsers?: boolean } | undefined, unknown>(
    'GET_LATEST_MESSAGES',
  ),
  GET_USERS_CHATROOMS: requestType<{ user: { id: string } }, unknown[]>(
    'GET_SELECTED_USER_CHATROOMS',
  ),
  /** Opens the chat with a person, which is begun when there is none. */
  NAVIGATE_TO_CHAT: requestType<{ userId: string; chatType: MessageType; chatId?: string }>(
    'NAVIGATE_TO_CHAT',
  ),
}
