import type { Cursor } from '../store/records.ts'

/** An answer whose `lastKey` stands beside its data. */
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
