import { put } from 'typed-redux-saga'
import { NavigationService } from '#/core/navigation/NavigationService'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { isChatInFront } from '#/messaging/openChat'

/** Closes all pages of a chat that is gone, and opens the list in place of the one in view. */
export function* leaveChat(chatId: string): SagaGenerator {
  const wasInFront = isChatInFront(chatId)
  NavigationService.closeAll((params) => 'chatId' in params && params.chatId === chatId)
  if (wasInFront) yield* put(navigate(NAV_ROUTES.MESSAGES_PAGE))
}
