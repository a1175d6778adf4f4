import { NETWORK_ERROR } from '#/core/requests/SagaError'

/** Thrown for every response outside the 200 range, and when no response came. */
export class HttpFailure extends Error {
  /** `status` is 0 without a response. */
  readonly request: { status: number; responseURL: string }
  readonly response?: { status: number; data: unknown }

  constructor(url: string, response?: { status: number; data: unknown }) {
    super(response ? `Something went wrong (${response.status}). Please try again.` : NETWORK_ERROR)
    this.name = 'Error'
    this.request = { status: response?.status ?? 0, responseURL: url }
    this.response = response
  }
}

/** The HTTP status of a failed request; undefined without a response. */
export const responseStatus = (error: unknown) =>
  error instanceof HttpFailure ? error.response?.status : undefined

/** Whether a request failed without a response. */
export const isNetworkError = (error: unknown) => error instanceof HttpFailure && !error.response

/** The service is overloaded or restarting: the request may succeed later. */
export const isOverload = (status = 0) => status === 408 || status === 429 || status >= 500

/** Whether a service has refused a request for good: neither a new access token nor time would help. */
export const isRefusal = (status: number | undefined) =>
  status !== undefined && status !== 401 && !isOverload(status)

/** Longer error texts are stack traces, not messages for users. */
const MAX_ERROR_TEXT_LENGTH = 300

/** The backend's error message for users, if any. */
export function responseErrorText(error: unknown) {
  const body = error instanceof HttpFailure ? error.response?.data : undefined
  const text = (body as { error?: unknown } | null | undefined)?.error
  return typeof text === 'string' && text.length <= MAX_ERROR_TEXT_LENGTH ? text : undefined
}
