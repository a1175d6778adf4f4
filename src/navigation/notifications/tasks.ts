import { put } from 'typed-redux-saga'
import { navigationActions } from '#/core/navigation/requests'
import { unlessOvertaken } from '#/core/navigation/unlessOvertaken'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import type { Task } from '#/core/requests/Task'
import { buildNotificationHandlerMap } from '#/navigation/notifications/handlers'
import { openTarget } from '#/navigation/openTarget'

/** Leads to what a notification is about. */
export const handleNotificationNavigation = new AsyncSaga(
  navigationActions.HANDLE_NOTIFICATION_NAVIGATION,
  function* (action): Task {
    const data = action.params.notification.data ?? {}
    const handler = buildNotificationHandlerMap(data).get(data.notificationType)
    const screen = handler && (yield* unlessOvertaken(handler))
    if (screen) yield* openTarget(screen)
    yield* put(handleNotificationNavigation.success(action))
  },
).catch(function* (): Task {
  yield* put(handleNotificationNavigation.error('Error with notification navigation'))
})
