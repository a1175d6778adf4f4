import { call, put, race, select, take } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { androidChannels, authActions } from '#/core/auth/actions'
import { commonActions } from '#/core/common/actions'
import { responseStatus } from '#/core/http/HttpFailure'
import type { Token } from '#/core/http/HttpRequests'
import { permissionsActions } from '#/core/permissions/actions'
import { reporter } from '#/core/reporting/reporter'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { successType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { build } from '#/platform/build'
import { permissions } from '#/platform/permissions'
import { push } from '#/platform/push'
import { loggedInUserSelector } from '#/profile/selectors'

/** The push token, or undefined when the device has none. */
function* devicePushToken(): SagaGenerator<string | undefined> {
  try {
    return yield* call(push.deviceToken, String(build.extra.pushProjectId ?? ''))
  } catch {
    return undefined
  }
}

/** Reports HTTP errors other than the ignored statuses, and never throws. */
function* reportErrors(step: SagaGenerator<unknown>, ignored: number[]): SagaGenerator {
  try {
    yield* step
  } catch (error) {
    const status = responseStatus(error)
    if (status && !ignored.includes(status)) reporter.captureException(error)
  }
}

/** Registers the push token. Returns whether notifications are allowed. */
export function* registerForNotifications(): SagaGenerator<boolean> {
  yield* put(
    request(
      permissionsActions.ASK_PERMISSION,
      { permission: 'tracking', force: true },
      noLoadingOverlay,
    ),
  )
  const user = yield* select(loggedInUserSelector)
  let status = yield* call(push.status)
  if (status !== 'granted') status = yield* call(() => permissions.ask('notification'))

  if (status !== 'granted') {
    if (user?.email) yield* ApiService.registerForMassNotifications(null, user.email, user.id)
    return false
  }

  yield* registerPushToken()
  return true
}

function* registerPushToken(): SagaGenerator {
  const user = yield* select(loggedInUserSelector)
  const token = yield* devicePushToken()
  if (token) yield* reportErrors(ApiService.createUserPushNotification(token), [409, 401])
  if (token || user?.email)
    yield* ApiService.registerForMassNotifications(token ?? null, user?.email, user?.id)
}

/** Registers a user who refused notifications once the phone's settings allow them, without asking. */
export function* registerOnceAllowed(): SagaGenerator {
  const isOver = take([successType(authActions.CLEAR_AUTH), authActions.INIT_AUTH])
  yield* race([call(registerWhenAllowed), isOver])
}

function* registerWhenAllowed(): SagaGenerator {
  do {
    // Its success comes after an expired access token was renewed.
    yield* take(successType(commonActions.APP_BROUGHT_TO_FOREGROUND))
  } while ((yield* call(push.status)) !== 'granted')
  yield* createNotificationChannels()
  yield* registerPushToken()
}

export function* createNotificationChannels(): SagaGenerator {
  yield* call(() =>
    Promise.all(androidChannels.map(({ id, channel }) => push.createChannel({ id, ...channel }))),
  )
}

/**
 * Removes the push token after a sign-out, with the access token from before it. Never throws: a
 * failure must not prevent the sign-out.
 */
export function* removeDevicePushTokenFromUserProfile(accessToken: Token): SagaGenerator {
  try {
    if ((yield* call(push.status)) !== 'granted') return
    const token = yield* devicePushToken()
    if (token) yield* reportErrors(ApiService.deleteUserPushNotification(token, accessToken), [404])
  } catch {
    // Without a readable permission status there is no push token to remove.
  }
}
