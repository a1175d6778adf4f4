import { NETWORK_ERROR } from '#/core/requests/SagaError'

/** Every outcome of a request but an answer in the 200 range. */
export class HttpFailure extends Error {
  /** `status` is 0 when no answer came. */
  readonly request: { status: number; responseURL: string }
  readonly response?: { status: number; data: unknown }

  constructor(url: string, response?: { status: number; data: unknown }) {
    super(response ? `Request failed with status code ${response.status}` : NETWORK_ERROR)
    this.name = 'Error'
    this.request = { status: response?.status ?? 0, responseURL: url }
    this.response = response
  }
}
