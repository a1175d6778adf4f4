/**
 * A request that is answered with an error. What the request wrote before it is kept: a wrong
 * password is refused and counted.
 */
export class HttpError extends Error {
  readonly status: number
  readonly body: object

  constructor(status: number, error: string, more?: object) {
    super(error)
    this.status = status
    this.body = { error, ...more }
  }
}
