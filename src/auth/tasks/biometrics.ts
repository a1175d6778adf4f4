import { call, race, spawn, take } from 'typed-redux-saga'
import { navigationActions } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { alert } from '#/platform/alert'
import { biometrics } from '#/platform/biometrics'

/**
 * Asks the device who is there, over a screen that the user can leave. The caller's next navigation
 * leaves that screen otherwise.
 */
export function* confirmBiometrics(): SagaGenerator<boolean> {
  yield* runAsyncSaga(navigationActions.NAVIGATE, { route: NAV_ROUTES.BIOMETRICS_PROMPT })
  const { confirmed, cancelled } = yield* race({
    confirmed: call(biometrics.confirm, 'Confirm your identity.'),
    cancelled: take(navigationActions.CANCEL_BIOMETRICS),
  })
  if (cancelled) yield* spawn(biometrics.cancel)
  return confirmed === true
}

export function* confirmLocalAuthentication(): SagaGenerator<boolean> {
  const pressed = yield* call(() =>
    alert.show({
      title: 'Use Device Authentication',
      message:
        'Would you like to use your device authentication to log in to this account in the future?',
      buttons: [{ text: 'Deny', style: 'cancel' }, { text: 'Authorize' }],
    }),
  )
  return pressed === 1
}

/** Offers signing in with biometrics from now on. A phone that fails to ask counts as declined. */
export function* enableLocalAuthentication(): SagaGenerator<boolean> {
  try {
    if (!(yield* call(biometrics.isEnrolled))) return false
    return (yield* confirmLocalAuthentication()) && (yield* confirmBiometrics())
  } catch {
    return false
  }
}
