import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto'
import { records } from '../store/records.ts'
import type { Account } from './accounts.ts'

export interface Claims {
  id: string
  email: string
  contactEmail: string
  /** Seconds since the epoch. */
  exp: number
  nbf: number
  use: 'access' | 'refresh'
  /** When it was opened, as a key that sorts by time. */
  session: string
  /** The session was opened with a temporary password. */
  temporary?: true
  piiAccessToken?: string
  piiAccessEffectiveOnDate?: string
  piiAccessExpirationDate?: string
}

interface Lifetimes {
  accessSeconds: number
  refreshSeconds: number
}

const HOUR = 3600
const DEFAULTS: Lifetimes = { accessSeconds: HOUR, refreshSeconds: 365 * 24 * HOUR }

const lifetimes = (): Lifetimes => ({ ...DEFAULTS, ...records.get<Lifetimes>('service', 'tokens') })

export function setLifetimes(change: Partial<Lifetimes>): Lifetimes {
  const { accessSeconds, refreshSeconds } = { ...lifetimes(), ...change }
  records.put('service', 'tokens', { accessSeconds, refreshSeconds })
  return { accessSeconds, refreshSeconds }
}

/** Made at the first start and kept with the data; a reset leaves it, so sessions go on. */
export function ensureSecret(): void {
  if (!records.get('secret', 'tokens')) {
    records.put('secret', 'tokens', { key: randomBytes(32).toString('base64url') })
  }
}

function sign(text: string): Buffer {
  const secret = records.get<{ key: string }>('secret', 'tokens')
  if (!secret) throw new Error('The services have no secret to sign with')
  return createHmac('sha256', Buffer.from(secret.key, 'base64url')).update(text).digest()
}

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url')
const HEAD = encode({ alg: 'HS256', typ: 'JWT' })

export function issue(
  account: Account,
  use: Claims['use'],
  more: Pick<Claims, 'session'> & Partial<Claims>,
): string {
  const { accessSeconds, refreshSeconds } = lifetimes()
  const now = Math.floor(Date.now() / 1000)
  const claims: Claims = {
    id: account.id,
    email: account.user.email,
    contactEmail: account.user.contactEmail,
    exp: now + (use === 'access' ? accessSeconds : refreshSeconds),
    nbf: now,
    use,
    ...more,
  }
  const text = `${HEAD}.${encode(claims)}`
  return `${text}.${sign(text).toString('base64url')}`
}

/** The claims of a token that we signed for this use and that has not run out. */
export function readToken(token: string, use: Claims['use']): Claims | null {
  const [head, body, signature, ...rest] = token.split('.')
  if (head !== HEAD || !body || !signature || rest.length > 0) return null
  const expected = sign(`${head}.${body}`)
  const given = Buffer.from(signature, 'base64url')
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return null
  const claims = JSON.parse(Buffer.from(body, 'base64url').toString()) as Claims
  return claims.use === use && claims.exp * 1000 >= Date.now() ? claims : null
}
