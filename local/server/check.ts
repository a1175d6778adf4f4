/*
 * Small checks that are combined into the shape of a request body. Each takes a value and its
 * name, and returns the value typed or throws a 400 through refuse, apart from the 413 for a file
 * that is too large. List, nullable, optional and fields wrap other checks, and the type of the
 * whole follows from the parts.
 */
import { HttpError } from './HttpError.ts'
import type { FilePart } from './multipart.ts'

/** Reads a value from outside: gives it typed, or refuses the request. */
export type Check<T> = (value: unknown, name: string) => T

type Checks = Record<string, Check<unknown>>
/**
 * The keys whose check may return undefined. That includes unchecked, because unknown allows
 * undefined.
 */
type MayMiss<S extends Checks> = {
  [K in keyof S]: undefined extends ReturnType<S[K]> ? K : never
}[keyof S]
/**
 * Mirrors what fields returns: keys that may miss become optional properties, and undefined leaves
 * their type, since such entries are dropped.
 */
type Fields<S extends Checks> = { [K in Exclude<keyof S, MayMiss<S>>]: ReturnType<S[K]> } & {
  [K in MayMiss<S>]?: Exclude<ReturnType<S[K]>, undefined>
}

function refuse(name: string, need: string): never {
  throw new HttpError(400, `${name} must be ${need}`)
}

export const text =
  (most = 200): Check<string> =>
  (value, name) =>
    typeof value === 'string' && value.length <= most
      ? value
      : refuse(name, `a text of at most ${most} characters`)

/**
 * Trimming only tests for content; the value is returned with its spaces. Thus ' a ' stays ' a ',
 * and '  ' is refused.
 */
export const filled =
  (most = 200): Check<string> =>
  (value, name) =>
    text(most)(value, name).trim() ? String(value) : refuse(name, 'filled in')

/**
 * NaN fails both comparisons and is refused, and so are the infinities under the default limits.
 */
export const number =
  (least = -Number.MAX_VALUE, most = Number.MAX_VALUE): Check<number> =>
  (value, name) =>
    typeof value === 'number' && value >= least && value <= most
      ? value
      : refuse(name, `a number from ${least} to ${most}`)

export const flag: Check<boolean> = (value, name) =>
  typeof value === 'boolean' ? value : refuse(name, 'true or false')

export const oneOf =
  <const T extends string>(...values: T[]): Check<T> =>
  (value, name) =>
    values.find((each) => each === value) ?? refuse(name, `one of ${values.join(', ')}`)

export const list =
  <T>(check: Check<T>, most = 1000): Check<T[]> =>
  (value, name) =>
    Array.isArray(value) && value.length <= most
      ? value.map((item, index) => check(item, `${name}[${index}]`))
      : refuse(name, `a list of at most ${most}`)

export const nullable =
  <T>(check: Check<T>): Check<T | null> =>
  (value, name) =>
    value === null ? null : check(value, name)

export const optional =
  <T>(check: Check<T>): Check<T | undefined> =>
  (value, name) =>
    value === undefined ? undefined : check(value, name)

/** A record of these fields; others that come with it are left out. */
export const fields =
  <S extends Checks>(checks: S): Check<Fields<S>> =>
  (value, name) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) {
      return refuse(name, 'a record')
    }
    // A Map of the value's own entries keeps a key such as 'constructor' from finding something
    // inherited.
    const given = new Map(Object.entries(value))
    // A missing key reaches its check as undefined, so it is refused unless the check allows that.
    const read = Object.entries(checks).map(([key, check]) => [key, check(given.get(key), key)])
    return Object.fromEntries(read.filter(([, each]) => each !== undefined)) as Fields<S>
  }

export const file =
  (most: number): Check<FilePart> =>
  (value, name) => {
    const part = value as FilePart | undefined
    if (!Buffer.isBuffer(part?.bytes)) return refuse(name, 'a file')
    if (part.bytes.length > most) {
      throw new HttpError(413, `${name} is larger than ${Math.round(most / 2 ** 20)} MB`)
    }
    return part
  }

export const unchecked: Check<unknown> = (value) => value
/**
 * Drops whatever body came instead of refusing it.
 */
export const nothing: Check<void> = () => undefined
