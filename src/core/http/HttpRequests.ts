import { HttpFailure } from '#/core/http/HttpFailure'
import { type Query, queryStringURL } from '#/core/http/url'

/** What a service answered with a status in the 200 range; JSON is parsed, other text is not. */
export interface HttpResponse<T = unknown> {
  status: number
  data: T
}

export type Token = string | null

/** How long a service may take to answer; uploads take what they take. */
const LIMIT = 60_000

export function requestConfig(token?: Token): { headers: Record<string, string> } {
  return { headers: token ? { Authorization: `Bearer ${token}` } : {} }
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
  const timer = request.body instanceof FormData ? undefined : setTimeout(() => stop.abort(), LIMIT)
  let answer: Response
  let text: string
  try {
    // Phones would send the cookies along that a service once gave to somebody else.
    answer = await fetch(url, { ...request, credentials: 'omit', signal: stop.signal })
    text = await answer.text()
  } catch {
    throw new HttpFailure(url)
  } finally {
    clearTimeout(timer)
  }
  const response = { status: answer.status, data: parse(text) }
  if (!answer.ok) throw new HttpFailure(answer.url || url, response)
  return response as HttpResponse<T>
}

function sendJson<T>(method: string, url: string, body: unknown, query?: Query, token?: Token) {
  const { headers } = requestConfig(token)
  if (body !== undefined) headers['Content-Type'] = 'application/json'
  return send<T>(queryStringURL(url, query), { method, headers, body: JSON.stringify(body) })
}

/**
 * Requests for code outside tasks; inside them use `HttpService`. Every outcome but an answer in the
 * 200 range throws an `HttpFailure`. A token is for the backend alone.
 */
export const HttpRequests = {
  getRequest: <T>(url: string, query?: Query, token?: Token, stop?: AbortController) =>
    send<T>(queryStringURL(url, query), requestConfig(token), stop),

  putRequest: <T>(url: string, body?: unknown, query?: Query, token?: Token) =>
    sendJson<T>('PUT', url, body, query, token),

  postRequest: <T>(url: string, body?: unknown, query?: Query, token?: Token) =>
    sendJson<T>('POST', url, body, query, token),

  deleteRequest: <T>(url: string, query?: Query, token?: Token) =>
    sendJson<T>('DELETE', url, undefined, query, token),
}

/** The platform itself names the content type, since only it knows the boundary of the parts. */
export const postForm = <T>(url: string, form: FormData, query?: Query, token?: Token) =>
  send<T>(queryStringURL(url, query), { method: 'POST', ...requestConfig(token), body: form })
