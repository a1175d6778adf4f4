import { call, race, take } from 'typed-redux-saga'
import { navigationActions } from '#/core/navigation/requests'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

const { HANDLE_DEEP_LINKING_NAVIGATION, HANDLE_NOTIFICATION_NAVIGATION } = navigationActions

/**
 * Runs the preparation of a screen. Cancels it and returns undefined when the user opens a notification
 * or a link meanwhile, which would otherwise be covered by this screen.
 */
export function* cancelOnNewerLink<T>(
  prepare: () => SagaGenerator<T>,
): SagaGenerator<T | undefined> {
  const { prepared } = yield* race({
    prepared: call(prepare),
    newer: take([HANDLE_NOTIFICATION_NAVIGATION, HANDLE_DEEP_LINKING_NAVIGATION]),
  })
  return prepared
}
