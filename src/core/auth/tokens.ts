import { now } from '#/core/time'

/** The claims that the app reads from its tokens. It never verifies the signature. */
export interface AuthTokenClaims {
  id?: string
  email?: string
  contactEmail?: string
  /** Seconds since the epoch, as `nbf` and `iat`. */
  exp?: number
  nbf?: number
  iat?: number
  piiAccessToken?: unknown
  piiAccessEffectiveOnDate?: string
  piiAccessExpirationDate?: string
}

const isTime = (value: unknown) => value === undefined || typeof value === 'number'

function isClaims(value: unknown): value is AuthTokenClaims {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return false
  const { exp, nbf, iat } = value as AuthTokenClaims
  return [exp, nbf, iat].every(isTime)
}

/** Undefined when the token is malformed. */
export function decodeToken(token: unknown): AuthTokenClaims | undefined {
  const body = typeof token === 'string' && token.split('.')[1]
  if (!body) return undefined
  try {
    const bytes = Uint8Array.from(atob(body.replace(/-/g, '+').replace(/_/g, '/')), (letter) =>
      letter.charCodeAt(0),
    )
    const claims: unknown = JSON.parse(new TextDecoder().decode(bytes))
    return isClaims(claims) ? claims : undefined
  } catch {
    return undefined
  }
}

/** `time` is the service's, in milliseconds: the device's clock may be wrong by years. */
export function isTokenValid(token: unknown, time = now()) {
  const claims = decodeToken(token)
  const seconds = time / 1000
  return claims !== undefined && !((claims.exp ?? seconds) < seconds || (claims.nbf ?? 0) > seconds)
}

/**
 * How far the service's clock is ahead of the device's, in milliseconds, by a token that has just
 * been issued. Some services backdate `nbf`, so without `iat` a time within the token's life counts
 * as right.
 */
export function clockOffsetFrom(issuedToken: string) {
  const { iat, nbf, exp = Number.POSITIVE_INFINITY } = decodeToken(issuedToken) ?? {}
  const deviceSeconds = now() / 1000
  const issuedAt = iat ?? nbf
  if (issuedAt === undefined) return 0
  if (iat === undefined && issuedAt <= deviceSeconds && deviceSeconds < exp) return 0
  return (issuedAt - deviceSeconds) * 1000
}

/** The user id in the tokens, expired ones too; null for a guest. */
export const userIdOf = (tokens: { token?: string | null; refreshToken?: string | null }) =>
  decodeToken(tokens.token)?.id ?? decodeToken(tokens.refreshToken)?.id ?? null
