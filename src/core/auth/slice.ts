import { Record, type RecordOf } from 'immutable'
import { type AccountForm, authActions, type TokenGrant } from '#/core/auth/actions'
import { slice } from '#/core/store/slice'

interface AuthFields {
  token: string | null
  refreshToken: string | null
  /** Kept for signing in with biometrics; outlives a sign-out. */
  localRefreshToken: string | null
  /** Only older installations hold one; it asks for `localRefreshToken` to be made. */
  localAuthToken: string | null
  temporaryLogin: boolean
  lastSuccessfulLogin: string | null
  /** The form of an account being created, password included: never stored. */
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
  accountCreationDetails: {},
  showConfirmationModal: false,
})

function grant(state: AuthState, payload: TokenGrant = {}) {
  return state.withMutations((next) => {
    if (payload.temporary) next.set('temporaryLogin', true)
    if (payload.refreshToken) next.set('refreshToken', payload.refreshToken)
    if (payload.enableLocalAuth || (next.localAuthToken && next.refreshToken))
      next.set('localRefreshToken', next.refreshToken).set('localAuthToken', null)
    if (payload.token) next.set('token', payload.token)
    if (payload.lastSuccessfulLogin) next.set('lastSuccessfulLogin', payload.lastSuccessfulLogin)
  })
}

export const auth = slice(AuthState(), (on) => {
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
    state.set('token', authTokenWithPiiAccess),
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
