import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { ChatMessageRecord, Chatroom, ChatroomUser } from '#/messaging/records'
import { type MessageType, messageActions } from '#/messaging/requests'

interface MessageFields {
  latestChatrooms: readonly Chatroom[]
  /** The latest messages of conversations from before there were rooms. */
  latestMessages: readonly ChatMessageRecord[]
  /** The chat on screen. */
  currentId: string | null
  currentType: MessageType | null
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
  currentId: null,
  currentType: null,
  chatroomUsersMap: {},
})

export const message = slice(MessageState(), (on) => {
  on(messageActions.GET_LATEST_MESSAGES, (state, { chatrooms, messages = [] }) =>
    state.merge({ latestChatrooms: chatrooms, latestMessages: messages }),
  )
  on(messageActions.GET_ALL_CHATROOM_USERS, (state, rooms) =>
    state.set('chatroomUsersMap', Object.fromEntries(rooms.map(({ id, users }) => [id, users]))),
  )
  on(messageActions.CREATE_CHATROOM, (state, { chat }) =>
    state.update('latestChatrooms', (rooms) =>
      rooms.some(({ id }) => id === chat.id) ? rooms : [...rooms, chat],
    ),
  )
})
