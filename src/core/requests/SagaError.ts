export const NETWORK_ERROR = 'Network Error'

/** An error whose toast has its own title. */
export class SagaError extends Error {
  static readonly UNKNOWN = 'UNKNOWN'

  readonly title: string
  readonly id: string

  constructor({ title = '', message = '', id = SagaError.UNKNOWN }) {
    super(message)
    this.name = 'Error'
    this.title = title
    this.id = id
  }
}

/** The refresh token has expired: the user must sign in again. */
export const invalidSession = () =>
  new SagaError({ title: 'Invalid Session', message: ' Please log in again.' })
