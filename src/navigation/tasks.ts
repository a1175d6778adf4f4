import { fork } from 'typed-redux-saga'
import { everyRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { handleDeepLinkingNavigation } from '#/navigation/deepLinks'
import { watchConnectionsNavigation, watchMessagesNavigation } from '#/navigation/firstVisits'
import { handleNotificationNavigation } from '#/navigation/notifications/tasks'

/** Where notifications and links lead, and what else follows from where the user goes. */
export function* deepLinkAndPushSagas(): SagaGenerator {
  yield* fork(watchConnectionsNavigation)
  yield* fork(watchMessagesNavigation)
  yield* everyRequest(handleNotificationNavigation, handleDeepLinkingNavigation)
}
