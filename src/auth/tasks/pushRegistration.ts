import { call, put, select } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { androidChannels } from '#/core/auth/actions'
import { responseStatus } from '#/core/http/HttpFailure'
import type { Token } from '#/core/http/HttpRequests'
import { permissionsActions } from '#/core/permissions/actions'
import { reporter } from '#/core/reporting/reporter'
import { noLoadingOverlay, request } from '#/core/requests/request'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { build } from '#/platform/build'
import { permissions } from '#/platform/permissions'
import { push } from '#/platform/push'
import { loggedInUserSelector } from '#/profile/selectors'

/** The device's own address for notifications; nothing when the phone has none to give. */
function* devicePushToken(): SagaGenerator<string | undefined> {
  try {
    return yield* call(push.deviceToken, String(build.extra.pushProjectId ?? ''))
  } catch {
    return undefined
  }
}

/** Runs a call whose refusal matters to nobody but us. */
function* quietly(step: SagaGenerator<unknown>, ignored: number[]): SagaGenerator {
  try {
    yield* step
  } catch (error) {
    const status = responseStatus(error)
    if (status && !ignored.includes(status)) reporter.captureException(error)
  }
}

/** Lets the backend reach this device, as far as the user allows it. Answers whether they do. */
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

  const token = yield* devicePushToken()
  if (token) yield* quietly(ApiService.createUserPushNotification(token), [409, 401])
  if (token || user?.email)
    yield* ApiService.registerForMassNotifications(token ?? null, user?.email, user?.id)
  return true
}

export function* createNotificationChannels(): SagaGenerator {
  yield* call(() =>
    Promise.all(androidChannels.map(({ id, channel }) => push.createChannel({ id, ...channel }))),
  )
}

/**
 * For somebody who has just signed out, with the access token that they had. Never fails: a device
 * that stays registered must keep nobody.
 */
export function* removeDevicePushTokenFromUserProfile(accessToken: Token): SagaGenerator {
  try {
    if ((yield* call(push.status)) !== 'granted') return
    const token = yield* devicePushToken()
    if (token) yield* quietly(ApiService.deleteUserPushNotification(token, accessToken), [404])
  } catch {
    // The phone could not say whether it may show notifications, so there is none to take back.
  }
}
