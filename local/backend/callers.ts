import type { AuthGuard } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { type Account, accounts, type Role } from './accounts.ts'
import { connectionBetween } from './connected.ts'
import { type Claims, readToken } from './tokens.ts'

export interface Caller extends Account {
  claims: Claims
}

/** Whose token this is, while their session goes on. */
export function sessionOf(token: string, use: Claims['use']): Caller | null {
  const claims = readToken(token, use)
  const account = claims && accounts.get(claims.id)
  if (!account) return null
  const { ended } = account.login
  const hasEnded = ended && claims.session !== ended.except && !(claims.session > ended.before)
  return hasEnded ? null : { ...account, claims }
}

export function callerOf(token: string | null): Caller {
  const caller = token ? sessionOf(token, 'access') : null
  if (!caller) throw new HttpError(401, 'The access token is missing, expired or not valid')
  return caller
}

/** Somebody who is signed in. */
export const signedIn: AuthGuard<Caller> = ({ token }) => callerOf(token)

/** Somebody who is signed in and asks for their own record, named ':id' in the path. */
export const self: AuthGuard<Caller> = ({ token, path }) => {
  const caller = callerOf(token)
  if (caller.id !== path.id) throw new HttpError(403, 'This record belongs to another user')
  return caller
}

export const withRole =
  (...roles: Role[]): AuthGuard<Caller> =>
  ({ token }) => {
    const caller = callerOf(token)
    if (!roles.some((role) => caller.user.roles.includes(role))) {
      throw new HttpError(403, `This needs the role ${roles.join(' or ')}`)
    }
    return caller
  }

/** A recruiter who is connected with the member named ':id' in the path. */
export const recruiterOfMember: AuthGuard<Caller> = (visit) => {
  const caller = withRole('recruiter')(visit)
  const connection = connectionBetween(caller.id, visit.path.id ?? '')
  if (connection?.status !== 'accepted') {
    throw new HttpError(403, 'This member is not connected with you')
  }
  return caller
}

/** The member, or a recruiter who is connected with the member. */
export const selfOrRecruiter: AuthGuard<Caller> = (visit) => {
  const caller = signedIn(visit)
  return caller.id === visit.path.id ? caller : recruiterOfMember(visit)
}

/** What recruiters show of themselves is for everybody who is signed in; of others, for nobody. */
export function mayView(caller: Caller, id: string): Caller {
  if (caller.id === id || accounts.get(id)?.user.roles.includes('recruiter')) return caller
  throw new HttpError(403, 'This record belongs to another user')
}

/** Somebody who may see what the person named ':id' in the path shows. */
export const viewer: AuthGuard<Caller> = (visit) => mayView(signedIn(visit), visit.path.id ?? '')
