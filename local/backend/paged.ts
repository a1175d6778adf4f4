import { fields, filled } from '../server/check.ts'
import { HttpError } from '../server/HttpError.ts'
import type { Cursor } from '../store/records.ts'

/** An answer with a `lastKey` beside its data. */
export class Paged {
  readonly data: unknown
  readonly lastKey: Cursor | undefined

  constructor(data: unknown, lastKey: Cursor | undefined) {
    this.data = data
    this.lastKey = lastKey
  }
}

export const paged = (page: { items: unknown[]; lastKey: Cursor | undefined }) =>
  new Paged(page.items, page.lastKey)

const key = fields({ S: filled(500) })
const cursor = fields({ id: key, sort: key })

/** The `lastKey` of the page before, which the query repeats as JSON in `startAt`. */
export function cursorIn(query: URLSearchParams): Cursor | null {
  const given = query.get('startAt')
  if (!given) return null
  try {
    return cursor(JSON.parse(given), 'startAt')
  } catch {
    throw new HttpError(400, 'startAt must be the lastKey of a page')
  }
}
