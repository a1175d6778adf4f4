import { put } from 'typed-redux-saga'
import { goBack, navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { isChatInFront } from '#/messaging/openChat'

/** Opens the list in place of a chat that is gone: the back button must not lead to it again. */
export function* leaveChat(chatId: string): SagaGenerator {
  if (isChatInFront(chatId)) yield* put(goBack())
  yield* put(navigate(NAV_ROUTES.MESSAGES_PAGE))
}
