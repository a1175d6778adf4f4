import { randomUUID } from 'node:crypto'
import { fields, nothing, optional, text } from '../server/check.ts'
import { anyone, get, post } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { type Account, accounts, countFailure, mailboxOf } from './accounts.ts'
import { signedIn } from './callers.ts'
import { codes, mailCode } from './codes.ts'
import { matches } from './passwords.ts'
import { issue, readToken } from './tokens.ts'

const PII_ACCESS = 60 * 60_000

/** Compared when nobody has the address, so that the answer takes as long as for a real account. */
const NOBODY = `${'A'.repeat(22)}.${'A'.repeat(43)}`

export const authEndpoints = [
  // The app's test of whether it is online: answers guests and expired tokens too.
  get('/auth/roles', anyone, () => ['general', 'dep', 'recruiter', 'manager', 'admin']),

  post(
    '/auth/auth/login',
    anyone,
    fields({
      email: optional(text()),
      password: optional(text()),
      refresh_token: optional(text(4000)),
    }),
    ({ body }) =>
      body.refresh_token
        ? renew(body.refresh_token)
        : signIn(body.email ?? '', body.password ?? ''),
  ),

  post('/auth/auth/refresh', anyone, fields({ refresh_token: text(4000) }), ({ body }) => {
    const session = sessionOf(body.refresh_token)
    if (!session) throw new HttpError(401, 'The refresh token is expired or not valid')
    const { account, more } = session
    return {
      refreshed: true,
      token: issue(account, 'access', more),
      lastSuccessfulLogin: account.login.previousLogin ?? account.login.lastLogin,
    }
  }),

  post('/auth/auth/unlockCode', anyone, fields({ email: text() }), ({ body }) => {
    const account = accounts.withEmail(body.email)
    if (!account?.login.locked)
      throw new HttpError(404, 'No locked account uses this email address')
    mailCode(mailboxOf(account), account.id, 'unlock')
  }),

  post(
    '/auth/auth/unlockAccount',
    anyone,
    fields({ email: text(), unlockCode: text() }),
    ({ body }) => {
      const account = accounts.withEmail(body.email)
      if (!account) throw new HttpError(500, 'The code is not correct')
      codes.confirm(account.id, 'unlock', body.unlockCode, 500)
      codes.use(account.id, 'unlock')
      accounts.save({ ...account, login: { ...account.login, locked: false, failures: 0 } })
    },
  ),

  post('/auth/auth/piiAccessCode', signedIn, nothing, ({ caller }) => {
    mailCode(mailboxOf(caller), caller.id, 'pii')
  }),

  post(
    '/auth/auth/grantPiiAccess',
    signedIn,
    fields({ accessCode: text() }),
    ({ caller, body }) => {
      codes.confirm(caller.id, 'pii', body.accessCode)
      codes.use(caller.id, 'pii')
      const now = Date.now()
      return issue(caller, 'access', {
        piiAccessToken: randomUUID(),
        piiAccessEffectiveOnDate: new Date(now).toISOString(),
        piiAccessExpirationDate: new Date(now + PII_ACCESS).toISOString(),
      })
    },
  ),
]

function signIn(email: string, password: string) {
  const account = accounts.withEmail(email)
  if (!account) {
    matches(password, NOBODY)
    return { auth: false }
  }
  const { login } = account
  if (login.locked) return lockedAnswer(account)
  const right = matches(password, login.password)
  const temporary = !right && isTemporary(account, password)
  if (!right && !temporary) {
    return countFailure(account).locked ? lockedAnswer(account) : { auth: false }
  }
  return { auth: true, temporary, ...openSession(account, temporary) }
}

const lockedAnswer = ({ id }: Account) => ({
  auth: false,
  locked: true,
  hasSentCode: codes.isOut(id, 'unlock'),
})

function isTemporary({ login }: Account, password: string): boolean {
  const { temporary } = login
  return !!temporary && temporary.expires > Date.now() && matches(password, temporary.password)
}

/** The tokens of a new session, and the sign-in before it. */
export function openSession(account: Account, temporary = false) {
  const previousLogin = account.login.lastLogin
  const lastLogin = new Date().toISOString()
  const login = { ...account.login, failures: 0, previousLogin, lastLogin }
  accounts.save({ ...account, login })
  const more = temporary ? { temporary } : {}
  return {
    token: issue(account, 'access', more),
    refresh_token: issue(account, 'refresh', more),
    lastSuccessfulLogin: previousLogin ?? lastLogin,
  }
}

function renew(refreshToken: string) {
  const session = sessionOf(refreshToken)
  if (!session) return { auth: false }
  const { account, more } = session
  return {
    auth: true,
    token: issue(account, 'access', more),
    refresh_token: issue(account, 'refresh', more),
  }
}

function sessionOf(refreshToken: string) {
  const claims = readToken(refreshToken, 'refresh')
  const account = claims && accounts.get(claims.id)
  if (!account) return null
  const more = claims.temporary && account.login.temporary ? { temporary: true as const } : {}
  return { account, more }
}
