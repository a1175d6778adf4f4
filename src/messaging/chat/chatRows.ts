import { createSelector } from 'reselect'
import type { RootState } from '#/core/store/state'
import {
  type DisplayMessage,
  selectLatestReadMessages,
  selectMessageBlocks,
} from '#/messaging/chat/chatMessages'
import { chatroomType } from '#/messaging/records'
import { messageType } from '#/messaging/requests'
import {
  selectChatType,
  selectCurrentId,
  selectCurrentType,
  selectDirectLastReadMessage,
} from '#/messaging/selectors'
import { loggedInUserIdSelector } from '#/profile/selectors'

/** A message, the names of those who have read up to it, or the time above a block of messages. */
export type ChatRow =
  | DisplayMessage
  | { key: string; seenBy: readonly string[]; isOwn: boolean }
  | { key: string; header: number }

const selectIsForTwo = (state: RootState) =>
  selectCurrentType(state) === messageType.DIRECT || selectChatType(state) === chatroomType.DIRECT

/** Polls report it for rooms too, whose readers are in the list of members. */
const selectLastRead = (state: RootState) =>
  selectCurrentType(state) === messageType.DIRECT ? selectDirectLastReadMessage(state) : null

const selectOpenChatRows = createSelector(
  selectMessageBlocks,
  selectLatestReadMessages,
  selectLastRead,
  selectIsForTwo,
  loggedInUserIdSelector,
  (blocks, readers, lastRead, isForTwo, ownId) => {
    const seenBy = ({ key, record }: DisplayMessage): ChatRow[] => {
      const names = readers.get(record.sort) ?? (record.sort === lastRead ? [] : undefined)
      const isOwn = record.userId === ownId
      return names ? [{ key: `seen-${key}`, seenBy: isForTwo ? [] : names, isOwn }] : []
    }
    return blocks.flatMap(({ first, data }): ChatRow[] => [
      ...data.flatMap((message) => [...seenBy(message), message]),
      { key: `header-${data.at(-1)?.key}`, header: first },
    ])
  },
)

const noRows: ChatRow[] = []

/** The chat's rows, the newest first. Another chat may be open in another tab: then there are none. */
export const selectChatRows = (state: RootState, chatId: string) =>
  selectCurrentId(state) === chatId ? selectOpenChatRows(state) : noRows
