import { select } from 'typed-redux-saga'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import { selectAuthUserToken } from '#/core/auth/selectors'
import { config } from '#/core/config/config'
import { HttpFailure } from '#/core/http/HttpFailure'
import type { HttpResponse, Token } from '#/core/http/HttpRequests'
import { HttpService } from '#/core/http/HttpService'
import { isRecord, type Schema } from '#/core/http/schemas'
import type { Query } from '#/core/http/url'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/** The key of the last item of a page; its JSON text asks for the next page as `startAt`. */
export interface PageCursor {
  id: { S: string }
  sort: { S: string }
}

/** What the backend answers. */
export interface ApiResponseEnvelope<T = unknown> {
  data: T
  /** Only while a further page exists. */
  lastKey?: PageCursor
}

export type ApiResponse<T> = SagaGenerator<HttpResponse<ApiResponseEnvelope<T>>>

export const backendUrl = (path: string) => config.urls.apiUrl + path

/** Takes what the backend answered for what it has to be. */
export function parseResponse<T>(shape: Schema<T>, { status, data: body = {} }: HttpResponse) {
  // A network that wants a login first answers every address with a page of its own: the request
  // never arrived.
  if (!isRecord(body)) throw new HttpFailure(config.urls.apiUrl)
  const lastKey = isRecord(body.lastKey) ? (body.lastKey as unknown as PageCursor) : undefined
  return { status, data: { ...body, data: shape(body.data), lastKey } }
}

/** Calls the backend as whoever is signed in, and reads what it answers. */
export function* sendAuthenticated(
  shape: Schema,
  send: (token: Token) => SagaGenerator<HttpResponse>,
): ApiResponse<unknown> {
  return parseResponse(shape, yield* failIfUserChanged(send(yield* select(selectAuthUserToken))))
}

export const get = (shape: Schema, path: string, query?: Query) =>
  sendAuthenticated(shape, (token) => HttpService.get(backendUrl(path), query, token))

export const put = (shape: Schema, path: string, body?: unknown) =>
  sendAuthenticated(shape, (token) => HttpService.put(backendUrl(path), body, {}, token))

export const post = (shape: Schema, path: string, body?: unknown) =>
  sendAuthenticated(shape, (token) => HttpService.post(backendUrl(path), body, {}, token))

export const remove = (shape: Schema, path: string, query?: Query) =>
  sendAuthenticated(shape, (token) => HttpService.delete(backendUrl(path), query, token))
