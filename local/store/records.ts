import { database } from './database.ts'

/** Everything that belongs to somebody is a record under its owner's id and a sort key. */
export type Keyed<T> = T & { id: string; sort: string }

/** The place of a list's last item, in the form of a key-value database's typed keys. */
export interface Cursor {
  id: { S: string }
  sort: { S: string }
}

interface Row {
  sort: string
  body: string
}

const readOne = database.prepare('SELECT sort, body FROM records WHERE owner = ? AND sort = ?')
const readAll = database.prepare(
  'SELECT sort, body FROM records WHERE owner = ? AND sort >= ? AND sort < ? ORDER BY sort',
)
const readNewest = database.prepare(
  'SELECT sort, body FROM records WHERE owner = ? AND sort >= ? AND sort < ? ORDER BY sort DESC LIMIT ?',
)
const write = database.prepare(
  'INSERT OR REPLACE INTO records (owner, sort, body) VALUES (?, ?, ?)',
)
const erase = database.prepare('DELETE FROM records WHERE owner = ? AND sort = ?')
const eraseAll = database.prepare('DELETE FROM records WHERE owner = ?')

const keyed = <T>(owner: string, row: unknown): Keyed<T> => {
  const { sort, body } = row as Row
  return { id: owner, sort, ...(JSON.parse(body) as T) }
}

const END = '\u{10ffff}'

export const records = {
  get<T extends object>(owner: string, sort: string): Keyed<T> | null {
    const row = readOne.get(owner, sort)
    return row ? keyed<T>(owner, row) : null
  },

  /**
   * The owner's records whose sort key begins with the prefix, in the order of their keys; with `from`,
   * only those from this key on.
   */
  list<T extends object>(owner: string, prefix: string, from = prefix): Keyed<T>[] {
    return readAll.all(owner, from, prefix + END).map((row) => keyed<T>(owner, row))
  },

  /** A page of them from the greatest key down, and where the next page begins. */
  page<T extends object>(owner: string, prefix: string, size: number, after: Cursor | null) {
    const rows = readNewest.all(owner, prefix, after?.sort.S ?? prefix + END, size + 1)
    const items = rows.slice(0, size).map((row) => keyed<T>(owner, row))
    const last = items.at(-1)
    const lastKey: Cursor | undefined =
      last && rows.length > size ? { id: { S: owner }, sort: { S: last.sort } } : undefined
    return { items, lastKey }
  },

  put<T extends object>(owner: string, sort: string, body: T): Keyed<T> {
    const { id: _id, sort: _sort, ...rest } = body as T & { id?: unknown; sort?: unknown }
    write.run(owner, sort, JSON.stringify(rest))
    return { ...body, id: owner, sort }
  },

  remove(owner: string, sort: string): boolean {
    return erase.run(owner, sort).changes > 0
  },

  removeAll(owner: string): void {
    eraseAll.run(owner)
  },
}

/** A key part that sorts by time and holds no "_". */
export function timeKey(at = Date.now()): string {
  const random = Math.floor(Math.random() * 36 ** 4).toString(36)
  return at.toString(36).padStart(9, '0') + random.padStart(4, '0')
}
