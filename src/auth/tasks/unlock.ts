import { delay, put } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { authActions, type Credentials } from '#/core/auth/actions'
import { removeLoad, successToast } from '#/core/common/actions'
import { getFormById } from '#/core/forms/registry'
import { responseStatus } from '#/core/http/HttpFailure'
import { leaveScreen } from '#/core/navigation/leaveScreen'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { noLoadingOverlay } from '#/core/requests/request'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { userActions } from '#/profile/requests'

/** Debounce of the button, so that a double tap requests one code. */
const DEBOUNCE_MS = 2000

/** Unlocks the account, then signs in again with the values of the login form. */
export const unlockAccount = new AsyncSaga(
  userActions.UNLOCK_ACCOUNT,
  function* ({ params: { unlockCode } }): SagaGenerator {
    const form = getFormById<Credentials>(authActions.LOGIN_LOCAL)
    yield* ApiService.unlockAccount(form?.getState().values.email ?? '', unlockCode)
    yield* put(unlockAccount.success())
    // LOGIN_LOCAL shows its own loading overlay, and hides it for the biometrics alert.
    yield* put(removeLoad(userActions.UNLOCK_ACCOUNT))
    try {
      yield* runAsyncSaga(authActions.LOGIN_LOCAL)
    } catch {
      // The account is unlocked, but the password that locked it is often still wrong. The login page
      // shows that error.
      yield* leaveScreen(NAV_ROUTES.UNLOCK_ACCOUNT_PAGE)
    }
  },
).catch(function* (error): SagaGenerator {
  const isWrongCode = responseStatus(error) === 500
  yield* put(
    unlockAccount.error(isWrongCode ? 'Invalid code entered' : 'Unable to unlock account', false),
  )
})

export const requestNewUnlockCode = new AsyncSaga(
  userActions.REQUEST_NEW_UNLOCK_CODE,
  function* ({ params: email }): SagaGenerator {
    yield* delay(DEBOUNCE_MS)
    yield* ApiService.requestUnlockCode(email)
    yield* put(
      successToast(
        'Unlock Code',
        `An unlock code has been sent to ${email} or to your contact email.`,
        'unlockCodeSuccess',
      ),
    )
    yield* put(requestNewUnlockCode.success())
  },
  noLoadingOverlay,
).catchWith('Could not provide new unlock code.')
