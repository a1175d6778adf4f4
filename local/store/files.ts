/*
 * Keeps uploaded files as rows of the shared database, found by their path. Writes made within a
 * transaction are committed or rolled back with it.
 */
import { database } from './database.ts'

interface StoredFile {
  type: string
  bytes: Buffer
}

const read = database.prepare('SELECT type, bytes FROM files WHERE path = ?')
/**
 * A second upload to a path replaces both type and bytes.
 */
const write = database.prepare('INSERT OR REPLACE INTO files (path, type, bytes) VALUES (?, ?, ?)')
const erase = database.prepare('DELETE FROM files WHERE path = ?')

/** What people uploaded, beside their records so that both are kept or neither. */
export const files = {
  get(path: string): StoredFile | null {
    const row = read.get(path)
    return row ? { type: String(row.type), bytes: Buffer.from(row.bytes as Uint8Array) } : null
  },
  put(path: string, { type, bytes }: StoredFile): void {
    write.run(path, type, bytes)
  },
  remove(path: string): void {
    erase.run(path)
  },
}
