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

/** Nothing for a text that is no token. */
export function decodeToken(token: string | null | undefined): AuthTokenClaims | undefined {
  const body = token?.split('.')[1]
  if (!body) return undefined
  try {
    const bytes = Uint8Array.from(atob(body.replace(/-/g, '+').replace(/_/g, '/')), (letter) =>
      letter.charCodeAt(0),
    )
    const claims: unknown = JSON.parse(new TextDecoder().decode(bytes))
    return typeof claims === 'object' && claims !== null && !Array.isArray(claims)
      ? claims
      : undefined
  } catch {
    return undefined
  }
}

export function isTokenValid(token: string | null | undefined) {
  const claims = decodeToken(token)
  if (!claims) return false
  const seconds = now() / 1000
  return (
    !(claims.exp !== undefined && claims.exp < seconds) && !(claims.nbf && claims.nbf > seconds)
  )
}

/** Whose tokens these are, valid or not; null for a guest. */
export const userIdOf = (tokens: { token?: string | null; refreshToken?: string | null }) =>
  decodeToken(tokens.token)?.id ?? decodeToken(tokens.refreshToken)?.id ?? null
