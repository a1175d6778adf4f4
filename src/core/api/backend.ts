import { call, getContext, select, setContext } from 'typed-redux-saga'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import { selectAuthUserToken } from '#/core/auth/selectors'
import { config } from '#/core/config/config'
import { HttpFailure } from '#/core/http/HttpFailure'
import type { HttpResponse, Token } from '#/core/http/HttpRequests'
import { HttpService } from '#/core/http/HttpService'
import { createIdempotencyKey } from '#/core/http/idempotencyKeys'
import { isRecord, type Schema } from '#/core/http/schemas'
import type { Query } from '#/core/http/url'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { IDEMPOTENCY_KEY } from '#/core/store/taskRunner'

/** The key of a page's last item; sent as JSON in `startAt`, it fetches the next page. */
export interface PageCursor {
  id: { S: string }
  sort: { S: string }
}

export interface ApiResponseEnvelope<T = unknown> {
  data: T
  /** Missing on the last page. */
  lastKey?: PageCursor
}

export type ApiResponse<T> = SagaGenerator<HttpResponse<ApiResponseEnvelope<T>>>

export const backendUrl = (path: string) => config.urls.apiUrl + path

/** Checks and types the `data` of a response. */
export function parseResponse<T>(
  schema: Schema<T>,
  { data: body = {}, ...response }: HttpResponse,
) {
  // A captive portal answers every address with its own HTML page: the request never arrived.
  if (!isRecord(body)) throw new HttpFailure(config.urls.apiUrl)
  const lastKey = isRecord(body.lastKey) ? (body.lastKey as unknown as PageCursor) : undefined
  return { ...response, data: { ...body, data: schema(body.data), lastKey } }
}

/** Sends the access token of the signed-in user, if any, and parses the response. */
export function* sendAuthenticated<T>(
  schema: Schema<T>,
  send: (token: Token) => SagaGenerator<HttpResponse>,
): ApiResponse<T> {
  return parseResponse(schema, yield* failIfUserChanged(send(yield* select(selectAuthUserToken))))
}

export const get = <T>(schema: Schema<T>, path: string, query?: Query) =>
  sendAuthenticated(schema, (token) => HttpService.get(backendUrl(path), query, token))

export const put = <T>(schema: Schema<T>, path: string, body?: unknown) =>
  sendAuthenticated(schema, (token) => HttpService.put(backendUrl(path), body, {}, token))

export const post = <T>(schema: Schema<T>, path: string, body?: unknown) =>
  sendAuthenticated(schema, (token) => HttpService.post(backendUrl(path), body, {}, token))

/**
 * Sends a write under an idempotency key of its own, for what counts each time: a point, or the time at which a
 * chat was read. The backend would take it for the repeat of an equal one whose response was lost.
 */
export const withNewKey = <T>(write: SagaGenerator<T>): SagaGenerator<T> =>
  // `call` limits the key to this write.
  call(function* () {
    // One from the offline queue keeps its own.
    const key = (yield* getContext<string | undefined>(IDEMPOTENCY_KEY)) ?? createIdempotencyKey()
    yield* setContext({ [IDEMPOTENCY_KEY]: key })
    return yield* write
  })

export const remove = <T>(schema: Schema<T>, path: string, query?: Query) =>
  sendAuthenticated(schema, (token) => HttpService.delete(backendUrl(path), query, token))
