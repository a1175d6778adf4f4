/*
 * Turns a notification action into navigation: the type in its data picks a handler, prepareScreen
 * resolves that to a screen, and openTarget shows it.
 */
import { put } from 'typed-redux-saga'
import { prepareScreen } from '#/core/navigation/prepareScreen'
import { navigationActions } from '#/core/navigation/requests'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { buildNotificationHandlerMap } from '#/navigation/notifications/handlers'
import { openTarget } from '#/navigation/openTarget'

/** Opens the screen of a notification. */
export const handleNotificationNavigation = new AsyncSaga(
  navigationActions.HANDLE_NOTIFICATION_NAVIGATION,
  function* (action): SagaGenerator {
    // A notification without data becomes an empty object, so its type is undefined in the lookup
    // below.
    const data = action.params.notification.data ?? {}
    const handler = buildNotificationHandlerMap(data).get(data.notificationType)
    const screen = handler && (yield* prepareScreen(handler))
    if (screen) openTarget(screen)
    // Success is reported even when no screen was opened.
    yield* put(handleNotificationNavigation.success(action))
  },
).catchWith('Error with notification navigation')
