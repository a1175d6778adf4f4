/*
 * Turns the query strings of two generations into one Query and runs it over a list of entries.
 * Each reader collects conditions and sort keys, which keepAll and orderBy make into functions;
 * `ask` then filters, sorts and cuts. Values from the address are text, so the tests and the
 * sorting compare entries with strings.
 */
import { HttpError } from '../server/HttpError.ts'
import type { Entry } from './collections.ts'

export interface Query {
  keep: (entry: Entry) => boolean
  order: (a: Entry, b: Entry) => number
  from: number
  size: number
}

type Test = (value: unknown, wanted: string[]) => boolean

/**
 * A number is compared as a number, two readable dates by time, and anything else as text.
 * compare(5, '3') gives 2.
 */
const compare = (value: unknown, wanted = ''): number => {
  if (typeof value === 'number') return value - Number(wanted)
  const [left, right] = [Date.parse(String(value)), Date.parse(wanted)]
  return Number.isNaN(left) || Number.isNaN(right)
    ? String(value).localeCompare(wanted)
    : left - right
}

const isSet = (value: unknown) => value !== null && value !== undefined

const TESTS: Record<string, Test> = {
  eq: (value, [wanted]) => String(value) === wanted,
  ne: (value, [wanted]) => String(value) !== wanted,
  in: (value, wanted) => wanted.includes(String(value)),
  // A list must hold the whole word, while a text may hold it anywhere: ['Medicine'] does not
  // contain 'Med', but 'Medicine' does.
  contains: (value, [wanted = '']) =>
    Array.isArray(value) ? value.map(String).includes(wanted) : String(value).includes(wanted),
  // Without isSet a missing value would be compared as the text 'undefined' and could pass.
  gte: (value, [wanted]) => isSet(value) && compare(value, wanted) >= 0,
  lte: (value, [wanted]) => isSet(value) && compare(value, wanted) <= 0,
  gt: (value, [wanted]) => isSet(value) && compare(value, wanted) > 0,
  lt: (value, [wanted]) => isSet(value) && compare(value, wanted) < 0,
}

interface Condition {
  field: string[]
  operator: string
  wanted: string[]
}

/** `filters[slug][$in][0]=a&sort=order:asc&pagination[page]=2`: the keys of the new generation. */
export function readQuery(query: URLSearchParams, defaultSize = Number.POSITIVE_INFINITY): Query {
  const conditions = new Map<string, Condition>()
  for (const [key, value] of query) {
    if (!key.startsWith('filters[')) continue
    const parts = [...key.matchAll(/\[([^\]]*)\]/g)].map(([, part]) => part ?? '')
    // Without a part that starts with '$' this is -1; then all parts name the field, and the
    // operator falls back to 'eq'.
    const at = parts.findIndex((part) => part.startsWith('$'))
    const field = at < 0 ? parts : parts.slice(0, at)
    const operator = parts[at]?.slice(1) ?? 'eq'
    // Keys with the same field and operator share one condition, so [$in][0] and [$in][1] add to
    // one list instead of excluding each other.
    const id = `${field.join('.')} ${operator}`
    const wanted = conditions.get(id)?.wanted ?? []
    conditions.set(id, { field, operator, wanted: [...wanted, value] })
  }
  const sorts = [...query].filter(([key]) => /^sort(\[\d+\])?$/.test(key)).map(([, value]) => value)
  const size = Number(query.get('pagination[pageSize]')) || defaultSize
  const page = Math.max(1, Number(query.get('pagination[page]')) || 1)
  // Page 1 is set to 0 directly, because 0 times an infinite page size is NaN.
  return {
    keep: keepAll([...conditions.values()]),
    order: orderBy(sorts),
    from: page === 1 ? 0 : (page - 1) * size,
    size,
  }
}

/** `_sort=order:asc&_start=10&_limit=5&primary=true&endDate_gte=…`: the legacy keys. */
export function readLegacyQuery(
  query: URLSearchParams,
  defaultSize = Number.POSITIVE_INFINITY,
): Query {
  const filters = [...new Set(query.keys())].filter((key) => !key.startsWith('_'))
  const conditions = filters.map((key) => {
    // 'endDate_gte' becomes field endDate with gte. 'isShown' does not match, so the whole key is
    // the field, and a repeated key means `in`.
    const [, field = key, operator] = /^(.+)_(eq|ne|in|contains|gte?|lte?)$/.exec(key) ?? []
    const wanted = query.getAll(key)
    return { field: [field], operator: operator ?? (wanted.length > 1 ? 'in' : 'eq'), wanted }
  })
  return {
    keep: keepAll(conditions),
    order: orderBy(query.getAll('_sort')),
    from: Number(query.get('_start')) || 0,
    size: Number(query.get('_limit')) || defaultSize,
  }
}

function keepAll(conditions: Condition[]): Query['keep'] {
  const tests = conditions.map(({ field, operator, wanted }) => {
    // hasOwn keeps inherited names such as 'toString' from passing as operators. The lookup runs
    // before any entry is tested, so an unknown operator gives 400 even for an empty list.
    const test = Object.hasOwn(TESTS, operator) ? TESTS[operator] : undefined
    if (!test) throw new HttpError(400, `There is no filter $${operator}`)
    return (entry: Entry) => test(valueAt(entry, field), wanted)
  })
  return (entry) => tests.every((test) => test(entry))
}

/**
 * Object() turns null and undefined into an empty object, so a path through a missing relation
 * ends in undefined instead of throwing.
 */
const valueAt = (entry: unknown, field: string[]) =>
  field.reduce<unknown>((value, name) => (Object(value) as Entry)[name], entry)

function orderBy(sorts: string[]): Query['order'] {
  const keys = sorts
    .flatMap((sort) => sort.split(','))
    .map((sort) => {
      const [field = '', direction = 'asc'] = sort.trim().split(':')
      return { field: field.split('.'), sign: direction.toLowerCase() === 'desc' ? -1 : 1 }
    })
  return (a, b) => {
    for (const { field, sign } of keys) {
      const [left, right] = [valueAt(a, field), valueAt(b, field)]
      // Entries without the value come last in ascending order and first in descending, since the
      // sign is applied afterwards.
      const difference = isSet(right)
        ? isSet(left)
          ? compare(left, String(right))
          : 1
        : isSet(left)
          ? -1
          : 0
      if (difference !== 0) return difference * sign
    }
    return 0
  }
}

/** The entries that the query selects, and their number without its page size. */
export function ask(entries: Entry[], { keep, order, from, size }: Query) {
  // filter returns a new array, so sorting leaves the shared seed list in its order.
  const found = entries.filter(keep).sort(order)
  return { entries: found.slice(from, from + size), total: found.length }
}
