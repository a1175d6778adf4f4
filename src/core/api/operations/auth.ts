import { get, post } from '#/core/api/backend'
import type { Credentials } from '#/core/auth/actions'
import { nothing, record, text } from '#/core/http/shapes'

export const auth = {
  getRoles: () => get(nothing, '/auth/roles'),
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
