/*
 * Opens the one SQLite connection that the store's modules share and creates its tables while the
 * module loads. The others prepare their statements as they load, which needs the tables to be
 * there. Requests then run their reads and writes inside transaction, and empty clears the rows
 * but leaves the tables.
 */
import { mkdirSync } from 'node:fs'
import { join } from 'node:path'
import { DatabaseSync } from 'node:sqlite'
import { dataFolder } from '../settings.ts'

// SQLite creates a missing database file, but not a missing folder.
mkdirSync(dataFolder, { recursive: true })

export const database = new DatabaseSync(join(dataFolder, 'services.db'))

// FULL makes every commit reach the disk before its request is answered.
database.exec(`
  PRAGMA journal_mode = WAL;
  PRAGMA synchronous = FULL;
  PRAGMA busy_timeout = 5000;

  CREATE TABLE IF NOT EXISTS accounts (
    id TEXT PRIMARY KEY,
    user TEXT NOT NULL,
    login TEXT NOT NULL,
    email TEXT AS (json_extract(user, '$.email')),
    code TEXT AS (json_extract(user, '$.connectionCode'))
  );
  CREATE UNIQUE INDEX IF NOT EXISTS account_email ON accounts (email);
  CREATE UNIQUE INDEX IF NOT EXISTS account_code ON accounts (code);

  CREATE TABLE IF NOT EXISTS records (
    owner TEXT NOT NULL,
    sort TEXT NOT NULL,
    body TEXT NOT NULL,
    PRIMARY KEY (owner, sort)
  ) WITHOUT ROWID;

  CREATE TABLE IF NOT EXISTS files (
    path TEXT PRIMARY KEY,
    type TEXT NOT NULL,
    bytes BLOB NOT NULL
  );

  CREATE TABLE IF NOT EXISTS journal (
    number INTEGER PRIMARY KEY,
    kind TEXT NOT NULL,
    body TEXT NOT NULL
  );

  CREATE TABLE IF NOT EXISTS answered (
    key TEXT PRIMARY KEY,
    result TEXT NOT NULL
  ) WITHOUT ROWID;
`)

/** All of the work is kept, or none of it. */
export function transaction<T>(work: () => T): T {
  // IMMEDIATE takes the write lock before the work reads anything, so waiting for another writer
  // happens here. SQLite refuses a BEGIN inside a transaction, so calls can't be nested.
  database.exec('BEGIN IMMEDIATE')
  try {
    // The work has to be synchronous: a promise would be committed before it settles.
    const result = work()
    database.exec('COMMIT')
    return result
  } catch (error) {
    // Only an error that leaves the work gets here. One that the work turns into a result is
    // committed.
    database.exec('ROLLBACK')
    throw error
  }
}

/** Forgets everything but the secret that tokens are signed with. */
export function empty(): void {
  database.exec(`
    DELETE FROM accounts;
    DELETE FROM records WHERE owner <> 'secret';
    DELETE FROM files;
    DELETE FROM journal;
    DELETE FROM answered;
  `)
}
