import { CANCEL } from 'redux-saga'
import { call } from 'typed-redux-saga'
import { HttpRequests, type HttpResponse, postForm, type Token } from '#/core/http/HttpRequests'
import type { Query } from '#/core/http/url'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/**
 * HTTP requests for sagas: `const { data } = yield* HttpService.get(url)`. Throws an `HttpFailure` for
 * every response outside the 200 range, and without a response.
 */
export const HttpService = {
  /** Aborts the request when the saga is cancelled. */
  *get<T>(url: string, query?: Query, token?: Token): SagaGenerator<HttpResponse<T>> {
    const stop = new AbortController()
    // Not in a `finally` that yields: a cancelled saga would go on after it.
    return yield* call(() => {
      const answer = HttpRequests.getRequest<T>(url, query, token, stop)
      return Object.assign(answer, { [CANCEL]: () => stop.abort() })
    })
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

  *postFormData<T>(
    url: string,
    form: FormData,
    query?: Query,
    token?: Token,
  ): SagaGenerator<HttpResponse<T>> {
    return yield* call(() => postForm<T>(url, form, query, token))
  },

  *delete<T>(url: string, query?: Query, token?: Token): SagaGenerator<HttpResponse<T>> {
    return yield* call(() => HttpRequests.deleteRequest<T>(url, query, token))
  },
}
