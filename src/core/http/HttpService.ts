import { CANCEL } from 'redux-saga'
import { call, getContext } from 'typed-redux-saga'
import { HttpRequests, type HttpResponse, postForm, type Token } from '#/core/http/HttpRequests'
import type { Query } from '#/core/http/url'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { IDEMPOTENCY_KEY } from '#/core/store/taskRunner'

function* abortable<T>(send: (stop: AbortController) => Promise<T>): SagaGenerator<T> {
  const stop = new AbortController()
  // Not in a `finally` that yields: a cancelled saga would go on after it.
  return yield* call(() => Object.assign(send(stop), { [CANCEL]: () => stop.abort() }))
}

const idempotencyKey = () => getContext<string | undefined>(IDEMPOTENCY_KEY)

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
    const key = yield* idempotencyKey()
    return yield* call(() => HttpRequests.putRequest<T>(url, body, query, token, key))
  },

  *post<T>(
    url: string,
    body?: unknown,
    query?: Query,
    token?: Token,
  ): SagaGenerator<HttpResponse<T>> {
    const key = yield* idempotencyKey()
    return yield* call(() => HttpRequests.postRequest<T>(url, body, query, token, key))
  },

  /** Aborts the request when the saga is cancelled. */
  *postFormData<T>(
    url: string,
    form: FormData,
    query?: Query,
    token?: Token,
  ): SagaGenerator<HttpResponse<T>> {
    const key = yield* idempotencyKey()
    return yield* abortable((stop) => postForm<T>(url, form, query, token, stop, key))
  },

  *delete<T>(url: string, query?: Query, token?: Token): SagaGenerator<HttpResponse<T>> {
    const key = yield* idempotencyKey()
    return yield* call(() => HttpRequests.deleteRequest<T>(url, query, token, key))
  },
}
