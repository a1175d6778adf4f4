export const NETWORK_ERROR = 'Network Error'

/** A failure whose toast has a title of its own. */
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

/** Nobody can go on without signing in anew. */
export const invalidSession = () =>
  new SagaError({ title: 'Invalid Session', message: ' Please log in again.' })
