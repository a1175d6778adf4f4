/** Takes what a service sent for what it has to be, or throws. */
export type Schema<T = unknown> = (data: unknown) => T

export class InvalidResponseError extends Error {
  constructor() {
    super('The service sent an unreadable answer')
    this.name = 'Error'
  }
}

export const isRecord = (data: unknown): data is Record<string, unknown> =>
  typeof data === 'object' && data !== null && !Array.isArray(data)

const shape =
  <T>(fits: (data: unknown) => data is T): Schema<T> =>
  (data) => {
    if (fits(data)) return data
    throw new InvalidResponseError()
  }

export const record = shape(isRecord)
export const text = shape((data) => typeof data === 'string')
export const count = shape((data) => typeof data === 'number')
export const flag = shape((data) => typeof data === 'boolean')

const fits = <T>(kind: Schema<T>, data: unknown): [] | [T] => {
  try {
    return [kind(data)]
  } catch {
    return []
  }
}

/** A list; whatever is not of the kind is left out. */
export const listOf =
  <T>(kind: Schema<T>): Schema<T[]> =>
  (data) =>
    shape(Array.isArray)(data).flatMap((entry) => fits(kind, entry))

export const list = listOf(record)
export const texts = listOf(text)

type Fields = Readonly<Record<string, Schema>>

/** One kind for several fields. */
export const all = (kind: Schema, ...names: string[]): Fields =>
  Object.fromEntries(names.map((name) => [name, kind]))

/** A record. Of the fields named, one of another kind counts as missing; others stay as they came. */
export const recordOf =
  (fields: Fields): Schema<Record<string, unknown>> =>
  (data) => {
    const { ...sound } = record(data)
    for (const [name, kind] of Object.entries(fields)) {
      const [value] = fits(kind, sound[name])
      if (value === undefined) delete sound[name]
      else sound[name] = value
    }
    return sound
  }

/** A record that is refused as a whole when one of these fields is of another kind. */
export const wholeRecordOf =
  (fields: Fields): Schema<Record<string, unknown>> =>
  (data) => {
    const { ...sound } = record(data)
    for (const [name, kind] of Object.entries(fields)) sound[name] = kind(sound[name])
    return sound
  }

export const nullable =
  <T>(kind: Schema<T>): Schema<T | null> =>
  (data) =>
    data === null ? null : kind(data)

/** An answer that may also be missing. */
export const optional =
  <T>(one: Schema<T>): Schema<T | undefined> =>
  (data) =>
    data == null ? undefined : one(data)

/** An answer that nobody reads. */
export const nothing: Schema<undefined> = () => undefined
