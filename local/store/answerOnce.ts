import { database } from './database.ts'

const find = database.prepare('SELECT result FROM answered WHERE key = ?')
const keep = database.prepare('INSERT INTO answered (key, result) VALUES (?, ?)')

/** Does work once for each key. A repeat gets the result of the first time; an error is not kept. */
export function answerOnce(key: string, work: () => unknown): unknown {
  const row = find.get(key)
  if (row) return JSON.parse(String(row.result))
  const result = work()
  keep.run(key, JSON.stringify(result ?? null))
  return result
}
