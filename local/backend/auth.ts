/*
 * Answers the requests that open, renew and unlock sessions, and those that grant access to
 * personal data. A sign-in checks the password against the stored account, saves the login times
 * and issues an access and a refresh token that share one session key. Renewed tokens keep that
 * key, so a password change can end a whole session at once. Mailed codes are confirmed first and
 * then used up, before anything is changed or granted.
 */
import { randomUUID } from 'node:crypto'
import { fields, nothing, optional, text } from '../server/check.ts'
import { anyone, get, post } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { timeKey } from '../store/records.ts'
import { accessForms } from './accessForms.ts'
import { type Account, accounts, countFailure, mailboxOf } from './accounts.ts'
import { type Caller, sessionOf, signedIn } from './callers.ts'
import { codes, mailCode } from './codes.ts'
import { matches } from './passwords.ts'
import { issue } from './tokens.ts'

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
    const caller = sessionOf(body.refresh_token, 'refresh')
    if (!caller) throw new HttpError(401, 'The refresh token is expired or not valid')
    // Renews the access token alone; the login path renews both. After a first sign-in there is no
    // previous one, so the last stands in.
    return {
      refreshed: true,
      token: issue(caller, 'access', claimsOfSession(caller)),
      lastSuccessfulLogin: caller.login.previousLogin ?? caller.login.lastLogin,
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
      // Throws on a wrong code, with 500 as the status, so the lines below run only for the right
      // one.
      codes.confirm(account.id, 'unlock', body.unlockCode, 500)
      codes.use(account.id, 'unlock')
      // The count has to go back to zero too: left at 5, the next wrong password would lock the
      // account again.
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
      // Without a form on file `claimsOf` gives an empty object, and a code alone grants nothing.
      if (!accessForms.claimsOf(caller.id).piiAccessExpirationDate) {
        throw new HttpError(403, 'There is no access form of yours on file')
      }
      codes.confirm(caller.id, 'pii', body.accessCode)
      codes.use(caller.id, 'pii')
      // Keeps the session key, so the new token ends together with its session. The form's dates
      // also stand in ordinary tokens; `piiAccessToken` is what the code adds, and renewing does
      // not carry it over.
      return issue(caller, 'access', {
        session: caller.claims.session,
        piiAccessToken: randomUUID(),
        ...accessForms.claimsOf(caller.id),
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
  // Comes before the password is compared, so a locked account answers the same to a right and a
  // wrong one.
  if (login.locked) return lockedAnswer(account)
  const right = matches(password, login.password)
  // Tried only after the ordinary password fails. A match with either one is not counted as a
  // failure.
  const temporary = !right && isTemporary(account, password)
  if (!right && !temporary) {
    // The failure that reaches the limit already gets the locked answer.
    return countFailure(account).locked ? lockedAnswer(account) : { auth: false }
  }
  return { auth: true, temporary, ...openSession(account, temporary) }
}

const lockedAnswer = ({ id }: Account) => ({
  auth: false,
  locked: true,
  hasSentCode: codes.isOut(id, 'unlock'),
})

/**
 * An expired temporary password counts as none.
 */
function isTemporary({ login }: Account, password: string): boolean {
  const { temporary } = login
  return !!temporary && temporary.expires > Date.now() && matches(password, temporary.password)
}

/** The tokens of a new session, and the sign-in before it. */
export function openSession(account: Account, temporary = false) {
  // Shifts the times by one: the last sign-in becomes the previous one, and now becomes the last.
  // The answer names the earlier one, or now if this is the first.
  const previousLogin = account.login.lastLogin
  const lastLogin = new Date().toISOString()
  const login = { ...account.login, failures: 0, previousLogin, lastLogin }
  accounts.save({ ...account, login })
  const form = accessForms.claimsOf(account.id)
  // The session key is made from the time, so that a password change can tell sessions opened
  // before it from later ones.
  const more = { session: timeKey(), ...form, ...(temporary ? { temporary } : {}) }
  return {
    token: issue(account, 'access', more),
    refresh_token: issue(account, 'refresh', more),
    lastSuccessfulLogin: previousLogin ?? lastLogin,
  }
}

/**
 * Issues a new refresh token as well, so a session can go on for as long as it is renewed in time.
 */
function renew(refreshToken: string) {
  const caller = sessionOf(refreshToken, 'refresh')
  if (!caller) return { auth: false }
  const more = claimsOfSession(caller)
  return {
    auth: true,
    token: issue(caller, 'access', more),
    refresh_token: issue(caller, 'refresh', more),
  }
}

/** What the next tokens of a session take over from its last. */
function claimsOfSession({ id, claims: { session, temporary }, login }: Caller) {
  // Reads the form again, so one filed during the session shows in the next tokens. The mark of a
  // temporary password lasts only while the account still holds such a password.
  const form = accessForms.claimsOf(id)
  return { session, ...form, ...(temporary && login.temporary ? { temporary } : {}) }
}
