import { createSelector } from 'reselect'
import { authActions } from '#/core/auth/actions'
import { decodeToken, isTokenValid, userIdOf } from '#/core/auth/tokens'
import { createErrorSelector, createIsLoadingSelector } from '#/core/common/selectors'
import type { RootState } from '#/core/store/state'
import { now } from '#/core/time'

export const selectAuth = (state: RootState) => state.auth
export const selectAuthUserToken = (state: RootState) => state.auth.token
export const selectRefreshToken = (state: RootState) => state.auth.refreshToken
export const selectLocalRefreshToken = (state: RootState) => state.auth.localRefreshToken
export const selectIsTemporaryLogin = (state: RootState) => state.auth.temporaryLogin
export const lastSuccessfulLogin = (state: RootState) => state.auth.lastSuccessfulLogin
export const selectAccountCreationDetails = (state: RootState) => state.auth.accountCreationDetails
export const selectClockOffset = (state: RootState) => state.auth.clockOffset

/** The time by the service's clock, in milliseconds. */
export const selectServiceTime = (state: RootState) => now() + selectClockOffset(state)

export const selectIsAuthenticated = (state: RootState) =>
  isTokenValid(state.auth.token, selectServiceTime(state))
/** Says nothing about the session, which ends only when the backend refuses the token. */
export const selectIsRefreshTokenValid = (state: RootState) =>
  isTokenValid(state.auth.refreshToken, selectServiceTime(state))

export const selectAuthUserTokenData = createSelector(selectAuthUserToken, decodeToken)
export const selectRefreshTokenData = createSelector(selectRefreshToken, decodeToken)
/** Whether the device holds a session, also one that has to be renewed first. */
export const selectHasSession = (state: RootState) => selectRefreshTokenData(state) !== undefined
/** A user who still has to replace a temporary password counts as signed out. */
export const selectIsSignedIn = (state: RootState) =>
  selectHasSession(state) && !selectIsTemporaryLogin(state)
export const selectLocalRefreshTokenData = createSelector(selectLocalRefreshToken, decodeToken)

/** The signed-in user's id, also without an access token; null for a guest. */
export const selectSessionUserId = createSelector(selectAuth, userIdOf)

export const selectClearingAuth = createIsLoadingSelector(authActions.CLEAR_AUTH)
export const selectIsRefreshing = createIsLoadingSelector(authActions.REFRESH_TOKEN)

export const selectAuthErrors = createErrorSelector(authActions.LOGIN_LOCAL)
export const selectVerifyCreateAccountErrors = createErrorSelector(
  authActions.VERIFY_AND_CREATE_ACCOUNT,
)
export const selectSaveAccountCreationDetailsAndSendVerificationErrors = createErrorSelector(
  authActions.SAVE_ACCOUNT_DETAILS_AND_SEND_VERIFICATION,
)
