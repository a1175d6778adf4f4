import { NETWORK_ERROR } from '#/core/requests/SagaError'

/** Every outcome of a request but an answer in the 200 range. */
export class HttpFailure extends Error {
  /** `status` is 0 when no answer came. */
  readonly request: { status: number; responseURL: string }
  readonly response?: { status: number; data: unknown }

  constructor(url: string, response?: { status: number; data: unknown }) {
    super(response ? `Something went wrong (${response.status}). Please try again.` : NETWORK_ERROR)
    this.name = 'Error'
    this.request = { status: response?.status ?? 0, responseURL: url }
    this.response = response
  }
}

/** The status with which a service refused, when it was a refusal. */
export const responseStatus = (error: unknown) =>
  error instanceof HttpFailure ? error.response?.status : undefined

/** Whether a request has failed before any service could judge it. */
export const isNetworkError = (error: unknown) => error instanceof HttpFailure && !error.response

/** Longer texts are a server's own records of a failure, in letters. */
const LONGEST_REASON = 300

/** What the backend tells people about why it refused, when it does. */
export function responseErrorText(error: unknown) {
  const body = error instanceof HttpFailure ? error.response?.data : undefined
  const text = (body as { error?: unknown } | null | undefined)?.error
  return typeof text === 'string' && text.length <= LONGEST_REASON ? text : undefined
}
