import type { RequestType } from '#/core/requests/requestType'
import type { Run } from '#/core/requests/runs'

export interface RequestMeta {
  /** When false, the error stored under the request's type is cleared as the saga starts. */
  persistErrors?: boolean
  /** A failure that reaches the last handler is also shown as a toast. */
  globalErrors?: boolean
  /** Nobody started the request by hand: without a network, a failure shows no toast. */
  quietOffline?: boolean
  /** The full-screen loading view shows while the saga runs. */
  globalLoad?: boolean
  /**
   * Without a response, or after one of an overloaded service, the request is queued and sent again, also
   * after a restart of the app.
   */
  retryOnFail?: boolean
  /**
   * A queued upload can break off each time by its own fault, such as its size: without a response it fails in
   * the end, as after an overload. Other requests wait for a response however long it takes.
   */
  isUpload?: boolean
  /** A queued request that gets a 400 is sent once more. */
  retryRefused?: boolean
  /**
   * A request that is refused after it has waited stays in the queue until the user edits or deletes it. A
   * first try does when its saga runs `keepRefused` (`core/offline/outbox.ts`).
   */
  keepRefused?: boolean
  /**
   * Queued requests of one lane, such as a chat or a workout plan, are sent in order; lanes don't wait
   * for each other. Without it the request has a lane of its own.
   */
  lane?: string
  /** This is a queued request that is being sent again. */
  isRetry?: boolean
  /** Tells the loads of parallel requests of one type apart. */
  loadId?: string | false
  /** This request repeats one that got a 401. */
  dontRetry?: boolean
}

export type RequestAction<P = unknown> = {
  type: string
  params: P
  meta?: RequestMeta
  /** Set when the sender waits for the outcome. */
  run?: Run
  /** How often this request has been repeated after a 401. */
  repeats?: number
  /** Its item in the offline queue. Another request with this id takes the item's place. */
  queueId?: string
  /** The id of the user who sent the request, null for a guest; set when the saga starts. */
  madeBy?: string | null
}

/** The params argument is optional for requests without params. */
export type ParamsAndMeta<P> = undefined extends P
  ? [params?: P, meta?: RequestMeta]
  : [params: P, meta?: RequestMeta]

/** For background requests: no loading view covers the screen. */
export const noLoadingOverlay: RequestMeta = { globalLoad: false }

/**
 * For work that no user waits for: no loading view, and no toast when it fails. A saga with
 * `catchWith` ignores `globalErrors`, and shows its toast all the same.
 */
export const inBackground: RequestMeta = { globalLoad: false, globalErrors: false }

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
