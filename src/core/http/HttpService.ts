import { CANCEL } from 'redux-saga'
import { call } from 'typed-redux-saga'
import { HttpRequests, type HttpResponse, postForm, type Token } from '#/core/http/HttpRequests'
import type { Query } from '#/core/http/url'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

function* abortable<T>(send: (stop: AbortController) => Promise<T>): SagaGenerator<T> {
  const stop = new AbortController()
  // Not in a `finally` that yields: a cancelled saga would go on after it.
  return yield* call(() => Object.assign(send(stop), { [CANCEL]: () => stop.abort() }))
}

/**
 * HTTP requests for sagas: `const { data } = yield* HttpService.get(url)`. Throws an `HttpFailure` for
 * every response outside the 200 range, and without a response.
 */
export const HttpService = {
  /** Aborts the request when the saga is cancelled. */
  *get<T>(url: string, query?: Query, token?: Token): SagaGenerator<HttpResponse<T>> {
    return yield* abortable((stop) => HttpRequests.getRequest<T>(url, query, token, stop))
  },

  *put<T>(
    url: string,
    body?: unknown,
    query?: Query,
    token?: Token,
  ): SagaGenerator<HttpResponse<T>> {
    return yield* call(() => HttpRequests.putRequest<T>(url, body, query, token))
  },

  *post<T>(
    url: string,
    body?: unknown,
    query?: Query,
    token?: Token,
  ): SagaGenerator<HttpResponse<T>> {
    return yield* call(() => HttpRequests.postRequest<T>(url, body, query, token))
  },

  /** Aborts the request when the saga is cancelled. */
  *postFormData<T>(
    url: string,
    form: FormData,
    query?: Query,
    token?: Token,
  ): SagaGenerator<HttpResponse<T>> {
    return yield* abortable((stop) => postForm<T>(url, form, query, token, stop))
  },

  *delete<T>(url: string, query?: Query, token?: Token): SagaGenerator<HttpResponse<T>> {
    return yield* call(() => HttpRequests.deleteRequest<T>(url, query, token))
  },
}
