import { config } from '#/core/config/config'
import { HttpFailure } from '#/core/http/HttpFailure'
import { sendWithKey } from '#/core/http/idempotencyKeys'
import { type Query, queryStringURL } from '#/core/http/url'

/** A response in the 200 range; JSON bodies are parsed, others stay text. */
export interface HttpResponse<T = unknown> {
  status: number
  data: T
  /** A copy from the device, which may be outdated. */
  isCached?: boolean
}

export type Token = string | null

/** Uploads have a limit of their own, by their size. */
const TIMEOUT_MS = 60_000

/** The last request got no response. The app can take half a minute to find that it is offline. */
export const connection = { isLost: false }

function requestConfig(token?: Token, idempotencyKey?: string) {
  const headers: Record<string, string> = {}
  if (token) headers.Authorization = `Bearer ${token}`
  if (idempotencyKey) headers['Idempotency-Key'] = idempotencyKey
  return { headers }
}

function parse(text: string): unknown {
  if (!text) return undefined
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

async function send<T>(url: string, request: RequestInit, stop = new AbortController()) {
  const timer =
    request.body instanceof FormData ? undefined : setTimeout(() => stop.abort(), TIMEOUT_MS)
  let answer: Response
  let text: string
  try {
    // Phones keep cookies across users: one user's would be sent for the next.
    answer = await fetch(url, { ...request, credentials: 'omit', signal: stop.signal })
    text = await answer.text()
    connection.isLost = false
  } catch {
    connection.isLost = true
    throw new HttpFailure(url)
  } finally {
    clearTimeout(timer)
  }
  const response = { status: answer.status, data: parse(text) }
  if (!answer.ok) throw new HttpFailure(answer.url || url, response)
  return response as HttpResponse<T>
}

function sendJson<T>(
  method: string,
  address: string,
  content: unknown,
  query?: Query,
  token?: Token,
  queueKey?: string,
) {
  const url = queryStringURL(address, query)
  const body = JSON.stringify(content)
  const sendTry = (key?: string) => {
    const { headers } = requestConfig(token, key)
    if (body !== undefined) headers['Content-Type'] = 'application/json'
    return send<T>(url, { method, headers, body })
  }
  const isBackend = url.startsWith(config.urls.apiUrl)
  return queueKey || !isBackend
    ? sendTry(queueKey)
    : sendWithKey({ method, url, body, token }, sendTry)
}

/**
 * HTTP requests for code outside sagas, which use `HttpService`. Throws an `HttpFailure` for every
 * response outside the 200 range, and without a response. Send the token only to the backend. By the
 * idempotency key, a service recognises the repeat of a write whose response was lost. Without a given
 * key, a write to the backend has that of its first try.
 */
export const HttpRequests = {
  getRequest: <T>(url: string, query?: Query, token?: Token, stop?: AbortController) =>
    send<T>(queryStringURL(url, query), requestConfig(token), stop),

  putRequest: <T>(url: string, body?: unknown, query?: Query, token?: Token, key?: string) =>
    sendJson<T>('PUT', url, body, query, token, key),

  postRequest: <T>(url: string, body?: unknown, query?: Query, token?: Token, key?: string) =>
    sendJson<T>('POST', url, body, query, token, key),

  deleteRequest: <T>(url: string, query?: Query, token?: Token, key?: string) =>
    sendJson<T>('DELETE', url, undefined, query, token, key),
}

/** Sets no content type: the platform adds it, with the boundary of the parts. */
export const postForm = <T>(
  url: string,
  form: FormData,
  query?: Query,
  token?: Token,
  stop?: AbortController,
  key?: string,
) => {
  const request = { method: 'POST', ...requestConfig(token, key), body: form }
  return send<T>(queryStringURL(url, query), request, stop)
}
