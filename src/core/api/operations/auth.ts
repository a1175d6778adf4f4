import { select } from 'typed-redux-saga'
import { type ApiResponse, backendUrl, parseResponse, post } from '#/core/api/backend'
import type { Credentials } from '#/core/auth/actions'
import { selectAuthUserToken } from '#/core/auth/selectors'
import { HttpService } from '#/core/http/HttpService'
import { nothing, record, text } from '#/core/http/schemas'

export const auth = {
  /** Tells whether the backend is there, also to somebody who signs out meanwhile. */
  *getRoles(): ApiResponse<unknown> {
    const token = yield* select(selectAuthUserToken)
    const { status, data } = yield* HttpService.get(backendUrl('/auth/roles'), {}, token)
    // What it says does not matter, unless it is a page of the network's own.
    const isPage = typeof data === 'string' && data.trimStart().startsWith('<')
    return parseResponse(nothing, { status, data: isPage ? data : {} })
  },
  loginLocal: (form: Credentials) => post(record, '/auth/auth/login', form),
  getNewRefreshToken: (refreshToken: string, accessToken?: string) =>
    post(record, '/auth/auth/login', { refresh_token: refreshToken, auth_token: accessToken }),
  refreshToken: (refreshToken: string, accessToken?: string | null) =>
    post(record, '/auth/auth/refresh', { refresh_token: refreshToken, auth_token: accessToken }),
  requestUnlockCode: (email: string) => post(nothing, '/auth/auth/unlockCode', { email }),
  unlockAccount: (email: string, unlockCode: string) =>
    post(nothing, '/auth/auth/unlockAccount', { email, unlockCode }),
  requestPiiAccessEmail: () => post(nothing, '/auth/auth/piiAccessCode'),
  grantPiiAccess: (accessCode: string) => post(text, '/auth/auth/grantPiiAccess', { accessCode }),
}
