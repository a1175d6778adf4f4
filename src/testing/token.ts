import { now } from '#/core/time'

/** A token as the backend issues them, valid for so many seconds from now. */
export const token = (secondsLeft: number, claims: object = {}) => {
  const body = { id: 'u1', email: 'u1@demo.test', exp: now() / 1000 + secondsLeft, ...claims }
  return `eyJhbGciOiJIUzI1NiJ9.${btoa(JSON.stringify(body)).replaceAll('=', '')}.signature`
}
