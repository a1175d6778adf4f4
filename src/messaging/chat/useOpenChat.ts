import { useEffect, useEffectEvent } from 'react'
import { useSelector, useStore } from 'react-redux'
import { selectIsOnline } from '#/core/common/selectors'
import { useIsVisible } from '#/core/navigation/useIsVisible'
import { noLoadingOverlay, request } from '#/core/requests/request'
import type { RootState } from '#/core/store/state'
import { updateRequest } from '#/messaging/openChat'
import { type MessageType, messageActions, messageType } from '#/messaging/requests'
import { selectCurrentId } from '#/messaging/selectors'

/**
 * Opens the chat of a screen while the user sees it. The store holds one chat, and another tab may have
 * opened its own since. False until the store holds this one: what it has belongs to the other.
 */
export function useOpenChat(chatId: string, type: MessageType = messageType.CHATROOM) {
  const store = useStore<RootState>()
  const isVisible = useIsVisible()
  const isOnline = useSelector(selectIsOnline)
  const isOpen = useSelector(selectCurrentId) === chatId

  // It is polled only while it is visible: what has arrived since loads at once.
  const update = useEffectEvent(() => {
    const next = isOpen && updateRequest(store.getState())
    if (next) store.dispatch(next)
  })
  useEffect(() => {
    if (isVisible && isOnline) update()
  }, [isVisible, isOnline])

  useEffect(() => {
    if (!isVisible || isOpen) return
    const chat = { id: chatId, type, initial: true, useCache: true }
    store.dispatch(request(messageActions.GET_CHAT, chat, noLoadingOverlay))
  }, [isVisible, isOpen, chatId, type, store])
  return isOpen
}
