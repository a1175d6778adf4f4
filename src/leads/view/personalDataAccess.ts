import type { AuthTokenClaims } from '#/core/auth/tokens'
import { dateIsBetween } from '#/core/dates/dates'
import { now } from '#/core/time'

/**
 * What the access token allows: nothing without a valid access form, personal data once a code was
 * entered, and else a request for such a code.
 */
export function personalDataAccess(claims: AuthTokenClaims | undefined) {
  const { piiAccessEffectiveOnDate: from, piiAccessExpirationDate: to } = claims ?? {}
  if (!from || !to || !dateIsBetween(now(), from, to)) return 'none'
  return claims?.piiAccessToken ? 'granted' : 'needsCode'
}
