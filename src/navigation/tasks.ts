import { fork } from 'typed-redux-saga'
import { everyRequest } from '#/core/requests/register'
import type { Task } from '#/core/requests/Task'
import { handleDeepLinkingNavigation } from '#/navigation/deepLinks'
import { watchConnectionsNavigation, watchMessagesNavigation } from '#/navigation/firstVisits'
import { handleNotificationNavigation } from '#/navigation/notifications/tasks'

/** Where notifications and links lead, and what else follows from where the user goes. */
export function* arrivalSagas(): Task {
  yield* fork(watchConnectionsNavigation)
  yield* fork(watchMessagesNavigation)
  yield* everyRequest(handleNotificationNavigation, handleDeepLinkingNavigation)
}
