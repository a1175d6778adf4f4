import { database } from './database.ts'

type Kind = 'outbox' | 'event' | 'report'

const add = database.prepare('INSERT INTO journal (kind, body) VALUES (?, ?)')
const all = database.prepare('SELECT body FROM journal WHERE kind = ? ORDER BY number')

/** What goes out of the house or only has to be kept in the order of its arrival. */
export const journal = {
  add(kind: Kind, entry: object): void {
    add.run(kind, JSON.stringify(entry))
  },
  list(kind: Kind): unknown[] {
    return all.all(kind).map((row) => JSON.parse(String(row.body)))
  },
}
