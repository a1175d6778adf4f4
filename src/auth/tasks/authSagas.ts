import { fork } from 'typed-redux-saga'
import {
  createAccount,
  createUserEmailVerification,
  grantPiiAccess,
  passwordResetRequest,
  requestPiiAccessEmail,
  saveAccountCreationDetailsAndSendVerification,
  showConfirmationModal,
  verifyAndCreateAccount,
} from '#/auth/tasks/account'
import {
  clearAuth,
  getNewRefreshToken,
  initializeAuth,
  navigationSuccessSaga,
  refreshToken,
  watchAuthSaga,
} from '#/auth/tasks/session'
import { loginLocal, loginWithBiometrics, setIsTemporaryPassword } from '#/auth/tasks/signIn'
import { requestNewUnlockCode, unlockAccount } from '#/auth/tasks/unlock'
import { navigationActions } from '#/core/navigation/requests'
import { everySuccess, latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

export function* authSagas(): SagaGenerator {
  yield* latestRequest(
    refreshToken,
    initializeAuth,
    clearAuth,
    saveAccountCreationDetailsAndSendVerification,
    createAccount,
    loginLocal,
    getNewRefreshToken,
    loginWithBiometrics,
    passwordResetRequest,
    requestPiiAccessEmail,
    grantPiiAccess,
    verifyAndCreateAccount,
    createUserEmailVerification,
    showConfirmationModal,
    setIsTemporaryPassword,
    unlockAccount,
    requestNewUnlockCode,
  )
  yield* everySuccess(navigationActions.NAVIGATE, navigationSuccessSaga)
  yield* fork(watchAuthSaga)
}
