import type { RequestType } from '#/core/requests/requestType'
import type { Run } from '#/core/requests/runs'

export interface RequestMeta {
  /** When false, the error stored under the request's type is cleared as the task starts. */
  persistErrors?: boolean
  /** A failure that reaches the last handler is also shown as a toast. */
  globalErrors?: boolean
  /** The full-screen loading view shows while the task runs. */
  globalLoad?: boolean
  /** Without a network the request is parked and sent later. */
  retryOnFail?: boolean
  /** This is a parked request that is being sent again. */
  isRetry?: boolean
  /** Marks this one request among several of its type while it runs. */
  loadId?: string | false
  /** This request repeats one that was refused for its access token. */
  dontRetry?: boolean
}

export type RequestAction<P = unknown> = {
  type: string
  params: P
  meta?: RequestMeta
  /** Present when somebody waits for the outcome. */
  run?: Run
  /** How often this request has been repeated because its access token was refused. */
  repeats?: number
  /** The id of the user for whom the request runs, null for a guest; known once it has begun. */
  madeBy?: string | null
}

/** Parameters may be left out of a call when the request takes none. */
export type ParamsAndMeta<P> = undefined extends P
  ? [params?: P, meta?: RequestMeta]
  : [params: P, meta?: RequestMeta]

/** For a request that nobody waits for: no loading view covers the screen. */
export const noLoadingOverlay: RequestMeta = { globalLoad: false }

export const safeDefaults: RequestMeta = { persistErrors: false, globalErrors: true }
export const asyncDefaults: RequestMeta = {
  ...safeDefaults,
  globalLoad: true,
  retryOnFail: false,
  isRetry: false,
  loadId: false,
}

/** What screens dispatch. The saga adds its default flags, under those given here, when it runs. */
export function request<P>(
  type: RequestType<P, unknown>,
  ...[params, meta]: ParamsAndMeta<P>
): RequestAction<P> {
  return { type, params: params as P, meta: { ...meta } }
}

/** A request with the flags that every request has, which override the default flags of its saga. */
export function createRequest<P>(
  type: RequestType<P, unknown>,
  ...[params, meta]: ParamsAndMeta<P>
): RequestAction<P> {
  return { type, params: params as P, meta: { ...asyncDefaults, ...meta } }
}
