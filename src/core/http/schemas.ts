/**
 * Schemas check what a service sent and give it its type, so that no field is typed but unchecked:
 *
 *     export const career = recordOf({ slug: text, title: text }, { vdscCode: text })
 *     export type Career = ReturnType<typeof career> // { slug: string; title: string; vdscCode?: string }
 *
 * A schema is declared beside the call that uses it, in the feature's file in `core/api/operations/`
 * or `core/cms/operations/`; the feature exports the type. Calls through the query cache
 * (`core/queries/`) and their schemas are in the feature itself.
 */
export type Schema<T = unknown> = (data: unknown) => T

export class InvalidResponseError extends Error {
  constructor() {
    super('The service sent an unreadable answer')
    this.name = 'Error'
  }
}

export const isRecord = (data: unknown): data is Record<string, unknown> =>
  typeof data === 'object' && data !== null && !Array.isArray(data)

const schema =
  <T>(matches: (data: unknown) => data is T): Schema<T> =>
  (data) => {
    if (matches(data)) return data
    throw new InvalidResponseError()
  }

/** Any record, its fields unchecked. */
export const record = schema(isRecord)
export const text = schema((data) => typeof data === 'string')
export const number = schema((data) => typeof data === 'number')
export const flag = schema((data) => typeof data === 'boolean')
export const textOrNumber = schema(
  (data): data is string | number => typeof data === 'string' || typeof data === 'number',
)
export const unchecked: Schema = (data) => data

export const oneOf = <const T extends string>(...values: T[]) =>
  schema((data): data is T => values.some((value) => value === data))

const parse = <T>(kind: Schema<T>, data: unknown): [] | [T] => {
  try {
    return [kind(data)]
  } catch {
    return []
  }
}

/** A list; entries that don't match are left out. */
export const listOf =
  <T>(kind: Schema<T>): Schema<T[]> =>
  (data) =>
    schema(Array.isArray)(data).flatMap((entry) => parse(kind, entry))

/** A list of any records, their fields unchecked. */
export const list = listOf(record)
export const texts = listOf(text)

type Fields = Readonly<Record<string, Schema>>
type MayMiss<F extends Fields> = {
  [K in keyof F]: undefined extends ReturnType<F[K]> ? K : never
}[keyof F]
type Values<R extends Fields, O extends Fields> = {
  [K in Exclude<keyof R, MayMiss<R>>]: ReturnType<R[K]>
} & { [K in MayMiss<R>]?: ReturnType<R[K]> } & { [K in keyof O]?: ReturnType<O[K]> }
/** Makes editors show the fields, not the intersection. */
type Flat<T> = { [K in keyof T]: T[K] } & {}

/** The same schema for several fields. */
export const all = <T, N extends string>(kind: Schema<T>, ...names: N[]) =>
  Object.fromEntries(names.map((name) => [name, kind])) as Record<N, Schema<T>>

/**
 * A record. It is refused when a required field doesn't match: require only what the app can't do
 * without. An optional field that doesn't match counts as missing. Fields that are not named stay as
 * they came, so that they can be sent back.
 */
export const recordOf =
  <R extends Fields, O extends Fields = Record<never, Schema>>(
    required: R,
    optionalFields?: O,
  ): Schema<Flat<Values<R, O>>> =>
  (data) => {
    const { ...values } = record(data)
    for (const [name, kind] of Object.entries(required)) values[name] = kind(values[name])
    for (const [name, kind] of Object.entries(optionalFields ?? {})) {
      // In a long list, thousands of exceptions for missing fields would freeze the app.
      if (values[name] === undefined) continue
      const [value] = parse(kind, values[name])
      if (value === undefined) delete values[name]
      else values[name] = value
    }
    return values as Flat<Values<R, O>>
  }

/** A record with any keys and values of one type; other values are left out. */
export const mapOf =
  <T>(kind: Schema<T>): Schema<Record<string, T>> =>
  (data) =>
    Object.fromEntries(
      Object.entries(record(data)).flatMap(([name, value]) =>
        parse(kind, value).map((parsed) => [name, parsed]),
      ),
    )

export const nullable =
  <T>(kind: Schema<T>): Schema<T | null> =>
  (data) =>
    data === null ? null : kind(data)

/** Also accepts null and undefined, as undefined. */
export const optional =
  <T>(kind: Schema<T>): Schema<T | undefined> =>
  (data) =>
    data == null ? undefined : kind(data)

/** For responses whose content is ignored. */
export const nothing: Schema<undefined> = () => undefined
