import { call, put, race, select, take } from 'typed-redux-saga'
import { confirmBiometrics, enableLocalAuthentication } from '#/auth/tasks/biometrics'
import { clearAuth, eraseOtherUser } from '#/auth/tasks/session'
import { ApiService } from '#/core/api/ApiService'
import { authActions, type Credentials } from '#/core/auth/actions'
import {
  selectIsRefreshTokenValid,
  selectLocalRefreshToken,
  selectLocalRefreshTokenData,
} from '#/core/auth/selectors'
import { decodeToken } from '#/core/auth/tokens'
import { removeLoad } from '#/core/common/actions'
import { selectIsOnline } from '#/core/common/selectors'
import { getFormById } from '#/core/forms/registry'
import { isNetworkError } from '#/core/http/HttpFailure'
import { leaveScreen } from '#/core/navigation/leaveScreen'
import { NavigationService } from '#/core/navigation/NavigationService'
import { navigate, navigationActions, resetAndNavigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import { invalidSession } from '#/core/requests/SagaError'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { achievementActions } from '#/leaderboard/achievements/slice'
import { userActions } from '#/profile/requests'

export const loginLocal = new AsyncSaga(authActions.LOGIN_LOCAL, function* (): SagaGenerator {
  if (!(yield* select(selectIsOnline))) {
    yield* put(loginLocal.error('No Internet Connection', false))
    return
  }
  const form = getFormById<Credentials>(authActions.LOGIN_LOCAL)
  if (!form) throw new Error('Nothing was entered')
  const credentials = form.getState().values
  const from = NavigationService.getCurrentRoute()?.key
  const { data: answer } = (yield* ApiService.loginLocal(credentials)).data
  if (answer.auth !== true) {
    if (!answer.locked) throw new Error('The credentials were refused')
    yield* askForUnlockCode(credentials.email, Boolean(answer.hasSentCode), from)
    return
  }

  // The loading overlay would cover the biometrics alert.
  yield* put(removeLoad(authActions.LOGIN_LOCAL))
  const { token, refresh_token, lastSuccessfulLogin } = answer
  const temporary = Boolean(answer.temporary)
  const enableLocalAuth = (yield* hasBiometricToken(token)) || (yield* enableLocalAuthentication())
  yield* eraseOtherUser(token)
  yield* put(
    loginLocal.success({
      token,
      refreshToken: refresh_token,
      temporary,
      enableLocalAuth,
      lastSuccessfulLogin,
    }),
  )
  yield* welcome(temporary)
}).catch(function* (error): SagaGenerator {
  // Without a response, the password may be right: keep it in the field.
  if (isNetworkError(error)) {
    yield* put(loginLocal.error('No Internet Connection', false))
    return
  }
  getFormById<Credentials>(authActions.LOGIN_LOCAL)?.change('password', '')
  yield* put(loginLocal.error('Invalid email/password', false))
})

/** Whether the stored biometric token belongs to the same user. */
function* hasBiometricToken(token?: string): SagaGenerator<boolean> {
  const id = decodeToken(token)?.id
  return id !== undefined && (yield* select(selectLocalRefreshTokenData))?.id === id
}

function* askForUnlockCode(email: string, hasSentCode: boolean, from?: string): SagaGenerator {
  getFormById<{ unlockCode: string }>('unlockAccount')?.change('unlockCode', '')
  yield* leaveScreen(from, navigate(NAV_ROUTES.UNLOCK_ACCOUNT_PAGE, { email }))
  if (!hasSentCode)
    yield* put(request(userActions.REQUEST_NEW_UNLOCK_CODE, email, noLoadingOverlay))
}

/**
 * Loads the user and opens the next screen after a successful sign-in. A failure here is recorded
 * under its own request type, since the sign-in itself has succeeded.
 */
function* welcome(temporary: boolean): SagaGenerator {
  yield* attempt(runAsyncSaga(userActions.GET_LOGGED_IN_USER, undefined, { globalErrors: true }))
  yield* put(
    resetAndNavigate(
      temporary ? NAV_ROUTES.RESET_TEMPORARY_PASSWORD_PAGE : NAV_ROUTES.USER_WELCOME_PAGE,
    ),
  )
  yield* attempt(runAsyncSaga(achievementActions.FETCH_ACHIEVEMENTS, {}, noLoadingOverlay))
  yield* attempt(
    runAsyncSaga(
      achievementActions.CHECK_USER_ACHIEVEMENTS,
      { achievements: [{ name: 'login' }], silenceCompletionModal: true },
      noLoadingOverlay,
    ),
  )
}

function* attempt(step: SagaGenerator<unknown>): SagaGenerator {
  try {
    yield* step
  } catch {
    // Recorded under the request's own type.
  }
}

export const loginWithBiometrics = new AsyncSaga(
  authActions.LOGIN_WITH_BIOMETRICS,
  function* (): SagaGenerator {
    if ((yield* confirmBiometrics()) && (yield* resumeSession())) {
      yield* put(resetAndNavigate(NAV_ROUTES.USER_WELCOME_PAGE))
      return
    }
    yield* leaveScreen(NAV_ROUTES.BIOMETRICS_PROMPT)
  },
).catch(function* (error): SagaGenerator {
  yield* leaveScreen(NAV_ROUTES.BIOMETRICS_PROMPT)
  throw isNetworkError(error) ? new Error('No Internet Connection') : error
})

/** Restores the session from the biometric token. False when the user cancels, or gets no access token. */
function* resumeSession(): SagaGenerator<boolean> {
  if (!(yield* select(selectIsOnline))) throw new Error('No Internet Connection')
  const refreshToken = yield* select(selectLocalRefreshToken)
  yield* eraseOtherUser(refreshToken)
  yield* put(loginWithBiometrics.success({ refreshToken }))
  const hasExpired = !(yield* select(selectIsRefreshTokenValid))
  let isResumed = false
  try {
    const { outcome } = yield* race({
      outcome: call(() => runAsyncSaga(authActions.REFRESH_TOKEN, undefined, noLoadingOverlay)),
      cancelled: take(navigationActions.CANCEL_BIOMETRICS),
    })
    if (!outcome) return false
    isResumed = Boolean(outcome.success?.payload.token)
  } finally {
    // Otherwise the login page would be shown over an active session.
    if (!isResumed) yield* put(clearAuth.success({ localRefreshToken: refreshToken }))
  }
  if (!isResumed && hasExpired) throw invalidSession()
  return isResumed
}

export const setIsTemporaryPassword = new AsyncSaga(
  authActions.SET_IS_TEMPORARY_PASSWORD,
  function* ({ params: { isTemporaryPassword } }): SagaGenerator {
    yield* put(setIsTemporaryPassword.success({ isTemporaryPassword }))
  },
)
