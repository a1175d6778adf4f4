import { call, delay, put, race, select, take } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { androidChannels, authActions } from '#/core/auth/actions'
import { commonActions } from '#/core/common/actions'
import { isOverload, responseStatus } from '#/core/http/HttpFailure'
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

/** How long the removal of a push token waits before its next try, unless the network is back earlier. */
const REMOVAL_PAUSE_MS = 60_000

const readPushToken = () => push.deviceToken(String(build.extra.pushProjectId ?? ''))

/** The push token, or undefined when the device has none. */
function* devicePushToken(): SagaGenerator<string | undefined> {
  try {
    return yield* call(readPushToken)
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

interface SessionTokens {
  token: Token
  refreshToken: Token
}

/**
 * Removes the push token after a sign-out, with the tokens from before it, which only this task still holds. Without a
 * response it tries again, until somebody signs in, for whom the phone is then registered.
 */
export function* removeDevicePushTokenFromUserProfile(session: SessionTokens): SagaGenerator {
  const { CREATE_ACCOUNT, LOGIN_LOCAL, REFRESH_TOKEN } = authActions
  // A sign-in with biometrics can still fail until it has renewed the access token.
  const signIns = [CREATE_ACCOUNT, LOGIN_LOCAL, REFRESH_TOKEN].map((type) => successType(type))
  yield* race([call(removeUntilAnswered, session), take(signIns)])
}

function* removeUntilAnswered(session: SessionTokens): SagaGenerator {
  while (true) {
    try {
      return yield* removePushToken(session)
    } catch {
      // No response, or an overloaded backend: the phone is still registered.
    }
    yield* race([take(commonActions.ONLINE), delay(REMOVAL_PAUSE_MS)])
  }
}

function* removePushToken(session: SessionTokens): SagaGenerator {
  if ((yield* call(push.status)) !== 'granted') return
  const pushToken = yield* call(readPushToken)
  try {
    yield* removeFromBackend(pushToken, session)
  } catch (error) {
    const status = responseStatus(error)
    if (!status || isOverload(status)) throw error
    // The phone was not registered.
    if (status === 404) return
    if (status !== 401) reporter.captureException(error)
    // The backend has ended the session, and accepts no removal with its tokens.
    yield* call(push.unregister)
  }
}

function* removeFromBackend(
  pushToken: string,
  { token, refreshToken }: SessionTokens,
): SagaGenerator {
  try {
    yield* ApiService.deleteUserPushNotification(pushToken, token)
  } catch (error) {
    if (responseStatus(error) !== 401 || !refreshToken) throw error
    // REFRESH_TOKEN would store the new token.
    const { data } = (yield* ApiService.refreshToken(refreshToken, token)).data
    yield* ApiService.deleteUserPushNotification(pushToken, data.token)
  }
}
