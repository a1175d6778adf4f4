import { call, race, take } from 'typed-redux-saga'
import { navigationActions } from '#/core/navigation/requests'
import type { Task } from '#/core/requests/Task'

const { HANDLE_DEEP_LINKING_NAVIGATION, HANDLE_NOTIFICATION_NAVIGATION } = navigationActions

/**
 * Prepares a screen that takes a while to open. Gives nothing when the user opens a notification or
 * a link meanwhile: that is what they want to see then.
 */
export function* unlessOvertaken<T>(prepare: () => Task<T>): Task<T | undefined> {
  const { prepared } = yield* race({
    prepared: call(prepare),
    newer: take([HANDLE_NOTIFICATION_NAVIGATION, HANDLE_DEEP_LINKING_NAVIGATION]),
  })
  return prepared
}
