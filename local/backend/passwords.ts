/*
 * Hashes and compares passwords with scrypt, checks the ones users choose, and makes temporary
 * ones. `hash` stores the salt beside the key, so `matches` can derive the key again.
 */
import { randomBytes, randomInt, scryptSync, timingSafeEqual } from 'node:crypto'
import { type Check, text } from '../server/check.ts'
import { HttpError } from '../server/HttpError.ts'

export function hash(password: string): string {
  const salt = randomBytes(16)
  return `${salt.toString('base64url')}.${scryptSync(password, salt, 32).toString('base64url')}`
}

export function matches(password: string, hashed: string): boolean {
  const [salt = '', key = ''] = hashed.split('.')
  const expected = Buffer.from(key, 'base64url')
  // timingSafeEqual throws when lengths differ, so the 32 here must equal the key length in
  // `hash`.
  return timingSafeEqual(scryptSync(password, Buffer.from(salt, 'base64url'), 32), expected)
}

const RULES: [RegExp, string][] = [
  [/.{8}/, 'at least 8 characters'],
  [/[a-z]/, 'a lower-case letter'],
  [/[A-Z]/, 'an upper-case letter'],
  [/[0-9]/, 'a digit'],
  [/[!-/:-@[-`{-~]/, 'a special character'],
]

/** A password chosen by a user. */
export const newPassword: Check<string> = (value, name) => {
  const password = text()(value, name)
  // Gathers all unmet rules, so that one answer names them together.
  const missing = RULES.filter(([rule]) => !rule.test(password)).map(([, need]) => need)
  if (missing.length > 0) throw new HttpError(400, `The password needs ${missing.join(', ')}`)
  return password
}

const LETTERS = 'abcdefghjkmnpqrstuvwxyzABCDEFGHJKLMNPQRSTUVWXYZ23456789'

export function temporaryPassword(): string {
  const letters = Array.from({ length: 10 }, () => LETTERS[randomInt(LETTERS.length)])
  // The ending supplies a special character, both cases and a digit, so the 14 characters meet
  // RULES whatever was drawn.
  return `${letters.join('')}-aB${randomInt(10)}`
}
