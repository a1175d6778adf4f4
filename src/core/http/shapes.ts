/** Takes what a service sent for what it has to be, or throws. */
export type Shape<T = unknown> = (data: unknown) => T

export class UnreadableAnswer extends Error {
  constructor() {
    super('The service sent an unreadable answer')
    this.name = 'Error'
  }
}

export const isRecord = (data: unknown): data is Record<string, unknown> =>
  typeof data === 'object' && data !== null && !Array.isArray(data)

const shape =
  <T>(fits: (data: unknown) => data is T): Shape<T> =>
  (data) => {
    if (fits(data)) return data
    throw new UnreadableAnswer()
  }

export const record = shape(isRecord)
export const text = shape((data) => typeof data === 'string')
export const count = shape((data) => typeof data === 'number')
export const flag = shape((data) => typeof data === 'boolean')

/** A list of records; whatever else stands in it is left out. */
export const list: Shape<Record<string, unknown>[]> = (data) =>
  shape(Array.isArray)(data).filter(isRecord)

/** An answer that may also be missing. */
export const maybe =
  <T>(one: Shape<T>): Shape<T | undefined> =>
  (data) =>
    data == null ? undefined : one(data)

/** An answer that nobody reads. */
export const nothing: Shape<undefined> = () => undefined
