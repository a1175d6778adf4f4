import type { RecordOf } from 'immutable'
import { reporter } from '#/core/reporting/reporter'
import { isObject, type States } from '#/core/store/revive'
import type { KeyValueStore } from '#/platform/keyValueStore'
import type { SecureStore } from '#/platform/secureStore'

/** How a slice is kept on the device. */
export interface PersistedSlice {
  /** Its contents belong to the person who is signed in, and nobody else gets to see them. */
  personal?: boolean
  /** Fields, all of them texts, that only the secure store may hold. */
  secrets?: readonly string[]
  /** Fields that are never stored. */
  notPersisted?: readonly string[]
}

export interface Stores {
  keyValueStore: KeyValueStore
  secureStore: SecureStore
}

/** A slice's state, and the user whose it is when it is personal. */
export interface SliceSnapshot {
  state: unknown
  owner: string | null
}

/** What the device has of a slice. */
export interface StoredSlice {
  stored?: States
  owner: string | null
  /** The record holds what should not be in it, and has to be written anew. */
  stale: boolean
  /** Something could not be read. It may be readable at the next start, so it is left alone. */
  unreadable: boolean
}

const keyOf = (slice: string) => `root.${slice}`
const secretKeyOf = (slice: string, field: string) => `root.${slice}.${field}`

/** Reads slices by their names. It never fails: what can't be read is reported, and missing. */
export async function readSlices(
  slices: ReadonlyMap<string, PersistedSlice>,
  { keyValueStore, secureStore }: Stores,
): Promise<ReadonlyMap<string, StoredSlice>> {
  const records = keyValueStore.getMany([...slices.keys()].map(keyOf))
  const read = async ([name, slice]: [string, PersistedSlice]) =>
    [name, await readSlice(name, slice, records, secureStore)] as const
  return new Map(await Promise.all([...slices].map(read)))
}

async function readSlice(
  name: string,
  { secrets = [], notPersisted: passing = [] }: PersistedSlice,
  records: Promise<ReadonlyMap<string, string>>,
  secureStore: SecureStore,
): Promise<StoredSlice> {
  const found: StoredSlice = { owner: null, stale: false, unreadable: false }
  const attempt = async <T>(reading: () => Promise<T>) => {
    try {
      return await reading()
    } catch {
      // What the failure says may quote the record.
      reporter.captureException(new Error(`The stored slice ${name} could not be read`))
      found.unreadable = true
      return undefined
    }
  }

  const record = await attempt(async () => {
    const text = (await records).get(keyOf(name))
    return text === undefined ? undefined : parseRecord(text)
  })
  if (record) {
    const fields = Object.entries(record.state)
    found.owner = record.owner
    found.stale = fields.some(([field]) => [...secrets, ...passing].includes(field))
    found.stored = Object.fromEntries(fields.filter(([field]) => !passing.includes(field)))
  }
  // Some phones keep the secrets of an app that is deleted. Installed anew, it knows nobody.
  const isNew = !record && !found.unreadable
  const kept = await Promise.all(
    secrets.map((field) => attempt(() => secureStore.get(secretKeyOf(name, field)))),
  )
  for (const [index, field] of secrets.entries()) {
    const secret = kept[index]
    if (secret && isNew) found.stale = true
    else if (secret) found.stored = { ...found.stored, [field]: secret }
  }
  return found
}

function parseRecord(text: string) {
  const record: unknown = JSON.parse(text)
  if (!isObject(record) || !isObject(record.state)) throw new Error('Not a record')
  return { state: record.state, owner: typeof record.owner === 'string' ? record.owner : null }
}

/** Writes a slice, of whose secrets only those that differ from what the device holds. */
export async function writeSlice(
  name: string,
  { secrets = [], notPersisted: passing = [] }: PersistedSlice,
  { keyValueStore, secureStore }: Stores,
  { state, owner }: SliceSnapshot,
  held: SliceSnapshot | undefined,
) {
  const fields = fieldsOf(state)
  const heldFields = held && fieldsOf(held.state)
  for (const field of secrets) {
    const secret = fields[field]
    if (heldFields && heldFields[field] === secret) continue
    const key = secretKeyOf(name, field)
    await (typeof secret === 'string' ? secureStore.set(key, secret) : secureStore.remove(key))
  }
  for (const field of [...secrets, ...passing]) delete fields[field]
  await keyValueStore.set(keyOf(name), JSON.stringify({ owner, state: fields }))
}

const fieldsOf = (state: unknown) => (state as RecordOf<{ [field: string]: unknown }>).toObject()
