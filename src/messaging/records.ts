import type {
  chatMessage,
  chatroom,
  chatroomMembers,
  chatroomUser,
} from '#/core/api/operations/chats'

export const chatroomType = {
  /** A recruiter's room for those who wait for training. */
  ATP: 'atp',
  DIRECT: 'direct',
  DEFAULT: 'default',
} as const

export type ChatMessageRecord = ReturnType<typeof chatMessage>
export type ChatroomUser = ReturnType<typeof chatroomUser>
export type Chatroom = ReturnType<typeof chatroom>
export type ChatroomMembers = ReturnType<typeof chatroomMembers>
