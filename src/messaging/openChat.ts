import { NavigationService } from '#/core/navigation/NavigationService'
import { inBackground, request } from '#/core/requests/request'
import type { RootState } from '#/core/store/state'
import { messageActions } from '#/messaging/requests'
import {
  selectCurrentId,
  selectCurrentType,
  selectIsLoadingChatMessages,
  selectLastKey,
} from '#/messaging/selectors'

/** Whether the chat, or a screen about its members, is in front. */
export function isChatInFront(chatId: string) {
  const params = NavigationService.getCurrentRoute()?.params as { chatId?: string } | undefined
  return params?.chatId === chatId
}

/**
 * The request that brings the open chat up to date: for what is new in it, or for its first page when
 * that has failed before. The service then counts its messages as read.
 */
export function updateRequest(state: RootState) {
  const id = selectCurrentId(state)
  const type = selectCurrentType(state)
  if (!id || !type) return undefined
  if (selectLastKey(state) !== null)
    return request(messageActions.GET_CHAT_POLLING, { id, type }, inBackground)
  if (selectIsLoadingChatMessages(state)) return undefined
  const chat = { id, type, initial: true, useCache: true }
  return request(messageActions.GET_CHAT, chat, inBackground)
}
