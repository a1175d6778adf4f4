import type { User } from '#/profile/records'

export const chatroomType = {
  /** A recruiter's room for those who wait for training. */
  ATP: 'atp',
  DIRECT: 'direct',
  DEFAULT: 'default',
} as const

export interface ChatMessageRecord {
  /** The chat that it belongs to. */
  id: string
  /** Unique in the chat. */
  sort: string
  /** Who sent it. */
  userId: string
  message: string
  updatedAt: string | number
  /** These two are only in conversations from before there were rooms. */
  toUserId?: string
  readAt?: string | number
}

export interface ChatroomUser {
  /** Ends with "_" and the member's user id. */
  sort: string
  profile?: User
}

export interface Chatroom {
  id: string
  name: string
  type: (typeof chatroomType)[keyof typeof chatroomType]
  createdBy: string
  userCount: number
  /** How many messages the signed-in user has not read. */
  unreadMessageCount?: number
  latestMessage?: ChatMessageRecord
  updatedAt: string | number
  /** Of rooms for two only. */
  users?: ChatroomUser[]
}

export type ChatroomMembers = Pick<Chatroom, 'id'> & { users: ChatroomUser[] }

declare module '#/core/api/answers' {
  interface ApiAnswers {
    listChatrooms: Chatroom[]
    createChatroom: Chatroom
    getAllChatroomUsers: ChatroomMembers[]
  }
}
