import { now } from '#/core/time'

/** The claims that the app reads from its tokens. It never judges their signature. */
export interface AuthTokenClaims {
  id?: string
  email?: string
  contactEmail?: string
  /** Seconds since the epoch, as `nbf`. */
  exp?: number
  nbf?: number
  piiAccessToken?: unknown
  piiAccessEffectiveOnDate?: string
  piiAccessExpirationDate?: string
}

const isTime = (value: unknown) => value === undefined || typeof value === 'number'

function isClaims(value: unknown): value is AuthTokenClaims {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return false
  const { exp, nbf } = value as AuthTokenClaims
  return isTime(exp) && isTime(nbf)
}

/** Nothing for what is no token. */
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

export function isTokenValid(token: unknown) {
  const claims = decodeToken(token)
  const seconds = now() / 1000
  return claims !== undefined && !((claims.exp ?? seconds) < seconds || (claims.nbf ?? 0) > seconds)
}

/** Whose tokens these are, valid or not; null for a guest. */
export const userIdOf = (tokens: { token?: string | null; refreshToken?: string | null }) =>
  decodeToken(tokens.token)?.id ?? decodeToken(tokens.refreshToken)?.id ?? null
