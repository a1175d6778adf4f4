import type {
  acceptedChatPolicy,
  chatMessage,
  chatroom,
  chatroomMembers,
  chatroomUser,
} from '#/core/api/operations/chats'
import type { chatPolicy } from '#/core/cms/operations/messaging'
import { lastSegment } from '#/core/http/url'
import type { MessageType } from '#/messaging/requests'

export const chatroomType = {
  /** A recruiter's room for those who wait for training. */
  ATP: 'atp',
  DIRECT: 'direct',
  DEFAULT: 'default',
} as const

/** What a picked file is sent as. */
export const attachmentType = { FILE: 'file', IMAGE: 'image', VIDEO: 'video' } as const

/** In place of the `attachmentId` of a file that the service doesn't give out yet. */
export const SCANNING = 'scanning'

/** A file's own name, which ends its id. Phones percent-encode it when they send the file, browsers don't. */
export const sentFileName = lastSegment

interface Measured {
  /** Of the picture, or of the video's thumbnail; null when unknown. */
  width?: number | null
  height?: number | null
  thumbnailUri?: string | null
}

/** A file that is attached to a draft. */
export interface DraftAttachment extends Measured {
  uri: string
  type: (typeof attachmentType)[keyof typeof attachmentType]
  name: string
  /** The second half of the media type that it is sent as. */
  extension: string
}

/** The device's copy of a sent file. */
export interface ChatAttachment extends Measured {
  uri: string
  /** While the file waits in the offline queue: its item there. */
  queueId?: string
}

export type ChatMessageRecord = ReturnType<typeof chatMessage> & {
  /** Null when the file could not be loaded. */
  attachment?: ChatAttachment | null
}
export type ChatroomUser = ReturnType<typeof chatroomUser>
export type Chatroom = ReturnType<typeof chatroom>
export type ChatroomMembers = ReturnType<typeof chatroomMembers>
export type ChatPolicy = ReturnType<typeof chatPolicy>
export type AcceptedChatPolicy = ReturnType<typeof acceptedChatPolicy>

/** A member of the open chat, under the user's own id. */
export type ChatMember = ChatroomUser & { id: string }

/** What was typed and picked in a chat but not sent; the empty text once a send has started. */
export type InProgressMessage =
  | ''
  | {
      text?: string
      attachment?: DraftAttachment | null
      /** Identifies the opened picker whose file is not there yet. */
      picker?: object
      /** The beginning of the text, when it was refused and came back. */
      returned?: string
    }

/** A message that the service has not confirmed yet. */
export interface PendingMessage {
  /** The id of the chat. */
  id: string
  type: MessageType
  /** When it was sent, in milliseconds. */
  sort: number
  message: string
  loadId: string
  /** Only while an upload waits for a network. */
  file?: DraftAttachment & ChatAttachment
}

/** The id by which a message is deleted: the second part of its key. */
export const messageIdOf = (sort: string) => sort.split('_')[1] ?? ''

/** A member's key ends with the user's id. */
export const userIdOf = (sort: string) => sort.slice(sort.lastIndexOf('_') + 1)

/** Identifies the load of one message, since several may be sent in parallel. */
export const loadIdOf = (chatId: string, type: MessageType, sort: number) =>
  [chatId, type, sort].join('.')

/** When the message of a load was sent. */
export const sortOfLoad = (loadId: string) => Number(loadId.split('.').at(-1))
