import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite'

/** Texts of any length by key, kept until they are removed. */
export interface KeyValueStore {
  get(key: string): Promise<string | null>
  /** The entries that exist, read in one query. */
  getMany(keys: readonly string[]): Promise<ReadonlyMap<string, string>>
  set(key: string, value: string): Promise<void>
  remove(key: string): Promise<void>
  removeMany(keys: readonly string[]): Promise<void>
  /** Every key, or those that begin with the prefix. */
  keys(prefix?: string): Promise<string[]>
}

// A database of our own: the usual store for texts refuses a row over 2 MB on Android.
const open = async () => {
  const database = await openDatabaseAsync('store.db')
  // No write waits for a slow disk. A phone that loses its power may lose the last ones, each as a whole.
  await database.execAsync(
    `PRAGMA journal_mode = WAL;
     PRAGMA synchronous = NORMAL;
     CREATE TABLE IF NOT EXISTS records (key TEXT PRIMARY KEY NOT NULL, value TEXT NOT NULL);`,
  )
  return database
}

let opening: Promise<SQLiteDatabase> | undefined

const database = () => {
  opening ??= open().catch((error: unknown) => {
    opening = undefined
    throw error
  })
  return opening
}

const run = async (statement: string, ...values: string[]) => {
  await (await database()).runAsync(statement, values)
}

export const keyValueStore: KeyValueStore = {
  async get(key) {
    const row = await (await database()).getFirstAsync<{ value: string }>(
      'SELECT value FROM records WHERE key = ?',
      key,
    )
    return row?.value ?? null
  },
  async getMany(keys) {
    const rows = await (await database()).getAllAsync<{ key: string; value: string }>(
      'SELECT key, value FROM records WHERE key IN (SELECT value FROM json_each(?))',
      JSON.stringify(keys),
    )
    return new Map(rows.map(({ key, value }) => [key, value]))
  },
  set: (key, value) => run('INSERT OR REPLACE INTO records (key, value) VALUES (?, ?)', key, value),
  remove: (key) => run('DELETE FROM records WHERE key = ?', key),
  removeMany: (keys) =>
    run('DELETE FROM records WHERE key IN (SELECT value FROM json_each(?))', JSON.stringify(keys)),
  async keys(prefix = '') {
    const rows = await (await database()).getAllAsync<{ key: string }>(
      'SELECT key FROM records WHERE substr(key, 1, length(?)) = ?',
      prefix,
      prefix,
    )
    return rows.map(({ key }) => key)
  },
}
