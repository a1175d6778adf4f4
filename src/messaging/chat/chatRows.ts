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

const noRows: ChatRow[] = []

/**
 * Makes a selector of the chat's rows, the newest first. Another chat may be open in another tab: then
 * there are none.
 */
export function createChatRowsSelector(chatId: string) {
  let inputs: readonly unknown[] = []
  let rows = noRows

  return (state: RootState) => {
    if (selectCurrentId(state) !== chatId) return noRows
    const blocks = selectMessageBlocks(state)
    const readers = selectLatestReadMessages(state)
    const isConversation = selectCurrentType(state) === messageType.DIRECT
    // Polls report it for rooms too, whose readers are in the list of members.
    const lastRead = isConversation ? selectDirectLastReadMessage(state) : null
    const isForTwo = isConversation || selectChatType(state) === chatroomType.DIRECT
    const ownId = loggedInUserIdSelector(state)
    const latest = [blocks, readers, lastRead, isForTwo, ownId]
    if (latest.every((input, index) => input === inputs[index])) return rows
    inputs = latest

    const seenBy = ({ key, record }: DisplayMessage): ChatRow[] => {
      const names = readers.get(record.sort) ?? (record.sort === lastRead ? [] : undefined)
      const isOwn = record.userId === ownId
      return names ? [{ key: `seen-${key}`, seenBy: isForTwo ? [] : names, isOwn }] : []
    }
    rows = blocks.flatMap(({ first, data }): ChatRow[] => [
      ...data.flatMap((message) => [...seenBy(message), message]),
      { key: `header-${data.at(-1)?.key}`, header: first },
    ])
    return rows
  }
}
