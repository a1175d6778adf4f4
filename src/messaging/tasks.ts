import { put } from 'typed-redux-saga'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest } from '#/core/requests/register'
import type { Task } from '#/core/requests/Task'
import { messageActions } from '#/messaging/requests'

/** A chat with one person goes by that person's id until it has one of its own. */
export const navigateToChat = new AsyncSaga(
  messageActions.NAVIGATE_TO_CHAT,
  function* ({ params: { userId, chatId = userId, chatType } }): Task {
    yield* put(navigate(NAV_ROUTES.SEND_MESSAGE_PAGE, { chatId, chatType }))
  },
)

export function* messageSagas(): Task {
  yield* everyRequest(navigateToChat)
}
