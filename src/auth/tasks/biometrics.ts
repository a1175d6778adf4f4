import { call, race, spawn, take } from 'typed-redux-saga'
import { navigationActions } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { biometrics } from '#/platform/biometrics'
import { confirm } from '#/platform/confirm'

/**
 * Shows the system's biometric prompt over a screen with a cancel button. That screen stays open
 * until the caller navigates.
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

const confirmLocalAuthentication = () =>
  confirm({
    title: 'Use Device Authentication',
    message:
      'Would you like to use your device authentication to log in to this account in the future?',
    no: 'Deny',
    yes: 'Authorize',
  })

/** Offers to enable biometric sign-in. Returns false when the user declines or the device fails. */
export function* enableLocalAuthentication(): SagaGenerator<boolean> {
  try {
    if (!(yield* call(biometrics.isEnrolled))) return false
    return (yield* call(confirmLocalAuthentication)) && (yield* confirmBiometrics())
  } catch {
    return false
  }
}
