import { Record, type RecordOf } from 'immutable'
import { type AccountForm, authActions, type TokenGrant } from '#/core/auth/actions'
import { clockOffsetFrom } from '#/core/auth/tokens'
import { storeActions } from '#/core/store/actions'
import { slice } from '#/core/store/slice'

interface AuthFields {
  token: string | null
  refreshToken: string | null
  /** For signing in with biometrics; kept after a sign-out. */
  localRefreshToken: string | null
  /** Only in older installations, where it means that `localRefreshToken` has to be set. */
  localAuthToken: string | null
  temporaryLogin: boolean
  lastSuccessfulLogin: string | null
  /** How far the service's clock is ahead of the device's, in milliseconds. */
  clockOffset: number
  /** The sign-up form. Never persisted, since it contains the password. */
  accountCreationDetails: Partial<AccountForm>
  showConfirmationModal: boolean
}

export type AuthState = RecordOf<AuthFields>

declare module '#/core/store/state' {
  interface RootState {
    auth: AuthState
  }
}

export const AuthState = Record<AuthFields>({
  token: null,
  refreshToken: null,
  localRefreshToken: null,
  localAuthToken: null,
  temporaryLogin: false,
  lastSuccessfulLogin: null,
  clockOffset: 0,
  accountCreationDetails: {},
  showConfirmationModal: false,
})

/** Only a token that was issued just now shows the service's time. */
const setToken = (state: AuthState, token: string) =>
  token === state.token ? state : state.merge({ token, clockOffset: clockOffsetFrom(token) })

function grant(state: AuthState, payload: TokenGrant = {}) {
  return state.withMutations((next) => {
    if (payload.temporary) next.set('temporaryLogin', true)
    if (payload.refreshToken) next.set('refreshToken', payload.refreshToken)
    if (payload.enableLocalAuth || (next.localAuthToken && next.refreshToken))
      next.set('localRefreshToken', next.refreshToken).set('localAuthToken', null)
    if (payload.token) setToken(next, payload.token)
    if (payload.lastSuccessfulLogin) next.set('lastSuccessfulLogin', payload.lastSuccessfulLogin)
  })
}

export const auth = slice(AuthState(), (on) => {
  // Devices can lose one secret and keep another: without its refresh token a session is over.
  on.action(storeActions.REHYDRATE, (state) =>
    state.refreshToken ? state : state.merge({ token: null, temporaryLogin: false }),
  )

  on(authActions.REFRESH_TOKEN, grant)
  on(authActions.GET_NEW_REFRESH_TOKEN, grant)
  on(authActions.INIT_AUTH, grant)
  on(authActions.CREATE_ACCOUNT, grant)
  on(authActions.LOGIN_LOCAL, grant)
  on(authActions.LOGIN_WITH_BIOMETRICS, grant)

  on(authActions.CLEAR_AUTH, (state, { localRefreshToken = null }) =>
    state.merge({
      temporaryLogin: false,
      token: null,
      refreshToken: null,
      lastSuccessfulLogin: null,
      localRefreshToken,
    }),
  )

  on(authActions.GRANT_PII_ACCESS, (state, { authTokenWithPiiAccess }) =>
    setToken(state, authTokenWithPiiAccess),
  )

  on(authActions.SAVE_ACCOUNT_DETAILS_AND_SEND_VERIFICATION, (state, details) =>
    state.set('accountCreationDetails', details),
  )

  on(authActions.SHOW_CONFIRMATION_MODAL, (state, { showModal }) =>
    state.set('showConfirmationModal', showModal),
  )

  on(authActions.SET_IS_TEMPORARY_PASSWORD, (state, { isTemporaryPassword }) =>
    state.set('temporaryLogin', isTemporaryPassword),
  )
})
