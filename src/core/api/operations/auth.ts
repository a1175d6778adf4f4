import { select } from 'typed-redux-saga'
import {
  type ApiResponse,
  backendUrl,
  parseResponse,
  post,
  put,
  withNewKey,
} from '#/core/api/backend'
import type { AccountForm, Credentials } from '#/core/auth/actions'
import { selectAuthUserToken } from '#/core/auth/selectors'
import { HttpService } from '#/core/http/HttpService'
import { all, flag, nothing, recordOf, type Schema, text } from '#/core/http/schemas'

const tokens = all(text, 'token', 'refresh_token', 'lastSuccessfulLogin')

/** The backend may send 1 for true. */
const truthy: Schema<boolean> = Boolean

const signIn = recordOf(
  {},
  {
    auth: flag,
    ...tokens,
    /** The password was a temporary one. */
    temporary: truthy,
    // Why `auth` is false.
    ...all(truthy, 'locked', 'hasSentCode'),
  },
)

/**
 * Under the key of a request whose response was lost, the backend would repeat that response. Its token may have
 * expired, which sets `clockOffset` wrong: the app would send the token as a valid one.
 */
const getTokens = <T>(schema: Schema<T>, path: string, body: unknown) =>
  withNewKey(post(schema, path, body))

export const auth = {
  /** Probes the connection; a sign-out meanwhile doesn't fail it. */
  *getRoles(): ApiResponse<unknown> {
    const token = yield* select(selectAuthUserToken)
    const { status, data } = yield* HttpService.get(backendUrl('/auth/roles'), {}, token)
    // Any response will do, except the HTML page of a captive portal.
    const isPage = typeof data === 'string' && data.trimStart().startsWith('<')
    return parseResponse(nothing, { status, data: isPage ? data : {} })
  },
  loginLocal: (form: Credentials) => getTokens(signIn, '/auth/auth/login', form),
  getNewRefreshToken: (refreshToken: string, accessToken?: string) =>
    getTokens(signIn, '/auth/auth/login', { refresh_token: refreshToken, auth_token: accessToken }),
  refreshToken: (refreshToken: string, accessToken?: string | null) =>
    getTokens(recordOf({}, { refreshed: flag, ...tokens }), '/auth/auth/refresh', {
      refresh_token: refreshToken,
      auth_token: accessToken,
    }),
  requestUnlockCode: (email: string) => post(nothing, '/auth/auth/unlockCode', { email }),
  unlockAccount: (email: string, unlockCode: string) =>
    post(nothing, '/auth/auth/unlockAccount', { email, unlockCode }),
  requestPiiAccessEmail: () => post(nothing, '/auth/auth/piiAccessCode'),
  grantPiiAccess: (accessCode: string) => post(text, '/auth/auth/grantPiiAccess', { accessCode }),

  createAccount: (form: AccountForm) => post(recordOf({}, tokens), '/user/users', form),
  createUserEmailVerification: (form: AccountForm) =>
    post(nothing, '/user/users/createUserEmailVerification', form),
  verifyUserEmail: (code: { email: string; verificationCode: number }) =>
    post(nothing, '/user/users/verifyUserEmail', code),
  passwordResetRequest: (email: string) =>
    post(nothing, '/user/users/passwordResetRequest', { email }),
  verifyPassword: (password: string) => put(nothing, '/user/users/verifyPassword', { password }),
  deleteProfile: (password: string) => post(nothing, '/user/users/deleteUser', { password }),
  sendEmailChangeValidationCode: (address: { email: string }) =>
    post(nothing, '/user/users/emailChangeRequest', address),
  checkIfEmailUnique: (address: { email: string }) =>
    post(flag, '/user/users/checkIfEmailUnique', address),
}
