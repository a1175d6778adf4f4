import { useIsFocused } from '@react-navigation/core'
import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { type MessageType, messageActions, messageType } from '#/messaging/requests'
import { selectCurrentId } from '#/messaging/selectors'

/**
 * Opens the chat of the screen in front. The store holds one chat, and another tab may have opened its
 * own since. False until the store holds this one: what it has belongs to the other.
 */
export function useOpenChat(chatId: string, type: MessageType = messageType.CHATROOM) {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const isOpen = useSelector(selectCurrentId) === chatId
  useEffect(() => {
    if (!isFocused || isOpen) return
    const chat = { id: chatId, type, initial: true, useCache: true }
    dispatch(request(messageActions.GET_CHAT, chat, noLoadingOverlay))
  }, [isFocused, isOpen, chatId, type, dispatch])
  return isOpen
}
