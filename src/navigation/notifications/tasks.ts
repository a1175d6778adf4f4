import { call, put, race, take } from 'typed-redux-saga'
import { navigationActions } from '#/core/navigation/requests'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import type { Task } from '#/core/requests/Task'
import { buildNotificationHandlerMap } from '#/navigation/notifications/handlers'
import { openTarget } from '#/navigation/openTarget'

const { HANDLE_DEEP_LINKING_NAVIGATION, HANDLE_NOTIFICATION_NAVIGATION } = navigationActions

/** Leads to what a notification is about. */
export const handleNotificationNavigation = new AsyncSaga(
  HANDLE_NOTIFICATION_NAVIGATION,
  function* (action): Task {
    const data = action.params.notification.data ?? {}
    const handler = buildNotificationHandlerMap(data).get(data.notificationType)
    if (handler) {
      const { screen } = yield* race({
        screen: call(handler),
        // Whoever opens something else meanwhile wants to see that.
        newer: take([HANDLE_NOTIFICATION_NAVIGATION, HANDLE_DEEP_LINKING_NAVIGATION]),
      })
      if (screen) yield* openTarget(screen)
    }
    yield* put(handleNotificationNavigation.success(action))
  },
).catch(function* (): Task {
  yield* put(handleNotificationNavigation.error('Error with notification navigation'))
})
