import { randomInt } from 'node:crypto'
import { HttpError } from '../server/HttpError.ts'
import { records } from '../store/records.ts'
import { send } from './outbox.ts'

type Purpose = 'email' | 'unlock' | 'pii'

interface Code {
  code: number
  expires: number
  failures: number
  /** When wrong codes were entered, also for the codes before this one. */
  guesses: number[]
  /** The right code was given; what it allows can still be done until it expires. */
  confirmed?: boolean
}

const MINUTES = 60_000
const VALID_FOR = 15 * MINUTES
const MOST_FAILURES = 5
/** Otherwise new codes would allow any number of guesses. */
const MOST_GUESSES_AN_HOUR = 15

/** Six-digit codes that were sent to somebody: they run out, and few wrong guesses end them. */
export const codes = {
  make(owner: string, purpose: Purpose): string {
    const held = records.get<Code>(`code ${owner}`, purpose)
    const guesses = (held?.guesses ?? []).filter((at) => at > Date.now() - 60 * MINUTES)
    if (guesses.length >= MOST_GUESSES_AN_HOUR) {
      throw new HttpError(429, 'Too many wrong codes were entered. Try again in an hour.')
    }
    const code = randomInt(100_000, 1_000_000)
    const fresh: Code = { code, expires: Date.now() + VALID_FOR, failures: 0, guesses }
    records.put(`code ${owner}`, purpose, fresh)
    return String(code)
  },

  isOut: (owner: string, purpose: Purpose) => live(owner, purpose) !== null,

  confirm(owner: string, purpose: Purpose, given: string | number, status = 400): void {
    const held = live(owner, purpose)
    if (!held) throw new HttpError(status, 'This code is no longer valid. Request a new one.')
    if (held.code !== Number(given)) {
      const guesses = [...held.guesses, Date.now()]
      records.put(`code ${owner}`, purpose, { ...held, failures: held.failures + 1, guesses })
      throw new HttpError(status, 'The code is not correct')
    }
    records.put(`code ${owner}`, purpose, { ...held, confirmed: true })
  },

  isConfirmed: (owner: string, purpose: Purpose) => live(owner, purpose)?.confirmed === true,

  use(owner: string, purpose: Purpose): void {
    records.remove(`code ${owner}`, purpose)
  },
}

const SUBJECTS: Record<Purpose, string> = {
  email: 'Confirm your email address',
  unlock: 'Unlock your account',
  pii: 'Access to personal data',
}

export function mailCode(to: string, owner: string, purpose: Purpose): void {
  const code = codes.make(owner, purpose)
  const text = `Your code is ${code}. It is valid for 15 minutes.`
  send({ kind: 'email', to, subject: SUBJECTS[purpose], text, code })
}

function live(owner: string, purpose: Purpose): Code | null {
  const held = records.get<Code>(`code ${owner}`, purpose)
  return held && held.expires > Date.now() && held.failures < MOST_FAILURES ? held : null
}
