import isEqual from 'fast-deep-equal'
import { isImmutable, type RecordOf } from 'immutable'
import { reporter } from '#/core/reporting/reporter'
import type { ActionType } from '#/core/requests/requestType'
import { isObject, type States } from '#/core/store/revive'
import type { KeyValueStore } from '#/platform/keyValueStore'
import { repeatRead } from '#/platform/repeatRead'
import type { SecureStore } from '#/platform/secureStore'

/** How a slice is persisted. */
export interface PersistedSlice {
  /** Belongs to the signed-in user: not restored for another one. */
  personal?: boolean
  /** Each change is written at once: an app that is killed before would come back with what was. */
  immediate?: boolean
  /**
   * For what exists only on the phone: a start at which the record can't be read must not lose it. The slice's
   * field `isUnread` is true then, and the record is read again before it is overwritten. This action
   * passes it to the slice.
   */
  readLate?: ActionType<{ stored: States }>
  /** Text fields that are kept in the secure store instead. */
  secrets?: readonly string[]
  notPersisted?: readonly string[]
  /** Large lists. Each has a record of its own, so that a change of another field doesn't write it. */
  large?: readonly string[]
}

export interface Stores {
  keyValueStore: KeyValueStore
  secureStore: SecureStore
}

/** A slice's state, and the id of its user when the slice is personal. */
export interface SliceSnapshot {
  state: unknown
  owner: string | null
}

/** A slice as read from the device. */
interface StoredSlice {
  stored?: States
  owner: string | null
  /** The stored copy is out of date and must be rewritten, because it holds a secret, say. */
  stale: boolean
  /** A read failed. It may succeed at the next start, so nothing is overwritten. */
  unreadable: boolean
}

const keyOf = (slice: string) => `root.${slice}`
const fieldKeyOf = (slice: string, field: string) => `root.${slice}.${field}`

/** Reads slices by name. Never rejects: a slice that can't be read is reported and left out. */
export async function readSlices(
  slices: ReadonlyMap<string, PersistedSlice>,
  { keyValueStore, secureStore }: Stores,
): Promise<ReadonlyMap<string, StoredSlice>> {
  const keys = [...slices].flatMap(([name, { large = [] }]) => [
    keyOf(name),
    ...large.map((field) => fieldKeyOf(name, field)),
  ])
  const records = repeatRead(() => keyValueStore.getMany(keys))
  const read = async ([name, slice]: [string, PersistedSlice]) =>
    [name, await readSlice(name, slice, records, secureStore)] as const
  return new Map(await Promise.all([...slices].map(read)))
}

async function readSlice(
  name: string,
  { secrets = [], notPersisted = [], large = [] }: PersistedSlice,
  records: Promise<ReadonlyMap<string, string>>,
  secureStore: SecureStore,
): Promise<StoredSlice> {
  const found: StoredSlice = { owner: null, stale: false, unreadable: false }
  const attempt = async <T>(reading: () => Promise<T>) => {
    try {
      return await reading()
    } catch {
      // The original error may quote the stored data.
      reporter.captureException(new Error(`The stored slice ${name} could not be read`))
      found.unreadable = true
      return undefined
    }
  }

  const record = await attempt(async () => {
    const texts = await records
    const text = texts.get(keyOf(name))
    if (text === undefined) return undefined
    const { owner, state } = parseRecord(text)
    // Written before the list got a record of its own: the next write would drop it.
    if (large.some((field) => field in state)) found.stale = true
    const separate = large.flatMap((field) => {
      const list = texts.get(fieldKeyOf(name, field))
      return list === undefined ? [] : [[field, JSON.parse(list)]]
    })
    return { owner, state: { ...state, ...Object.fromEntries(separate) } }
  })
  if (record) {
    const fields = Object.entries(record.state)
    found.owner = record.owner
    found.stale ||= fields.some(([field]) => [...secrets, ...notPersisted].includes(field))
    found.stored = Object.fromEntries(fields.filter(([field]) => !notPersisted.includes(field)))
  }
  // iOS keeps the secure store of an uninstalled app: after a reinstall the secrets are ignored.
  const isNew = !record && !found.unreadable
  const kept = await Promise.all(
    secrets.map((field) => attempt(() => secureStore.get(fieldKeyOf(name, field)))),
  )
  for (const [index, field] of secrets.entries()) {
    const secret = kept[index]
    if (secret && isNew) found.stale = true
    else if (secret) found.stored = { ...found.stored, [field]: secret }
  }
  return found
}

/** Reads a slice's record again. Rejects when the store fails; a record that can't be parsed counts as empty. */
export async function readRecordAgain(name: string, { keyValueStore }: Stores): Promise<States> {
  const text = await keyValueStore.get(keyOf(name))
  try {
    return text === null ? {} : parseRecord(text).state
  } catch {
    return {}
  }
}

function parseRecord(text: string) {
  const record: unknown = JSON.parse(text)
  if (!isObject(record) || !isObject(record.state)) throw new Error('Not a record')
  return { state: record.state, owner: typeof record.owner === 'string' ? record.owner : null }
}

/** Writes a slice, but only those of its secrets and large lists that have changed: these are slow. */
export async function writeSlice(
  name: string,
  { secrets = [], notPersisted = [], large = [] }: PersistedSlice,
  { keyValueStore, secureStore }: Stores,
  { state, owner }: SliceSnapshot,
  written: SliceSnapshot | undefined,
) {
  const fields = fieldsOf(state)
  const writtenFields = written && fieldsOf(written.state)
  const hasChanged = (field: string) =>
    !writtenFields || !isSame(fields[field], writtenFields[field])
  for (const field of secrets.filter(hasChanged)) {
    const secret = fields[field]
    const key = fieldKeyOf(name, field)
    await (typeof secret === 'string' ? secureStore.set(key, secret) : secureStore.remove(key))
  }
  // Before the record that names the owner: an app killed in between must not restore the former one's.
  for (const field of large.filter(hasChanged))
    await keyValueStore.set(fieldKeyOf(name, field), JSON.stringify(fields[field]))
  for (const field of [...secrets, ...notPersisted, ...large]) delete fields[field]
  await keyValueStore.set(keyOf(name), JSON.stringify({ owner, state: fields }))
}

/** Services often answer with what is stored already. `isEqual` compares plain data alone. */
const isSame = (a: unknown, b: unknown) => a === b || (!isImmutable(a) && isEqual(a, b))

/** Whether two states of a slice would be written alike: the rest of it may differ. */
export function hasSamePersistedFields(
  { notPersisted = [] }: PersistedSlice,
  a: unknown,
  b: unknown,
) {
  const others = fieldsOf(b)
  return Object.entries(fieldsOf(a)).every(
    ([field, value]) => notPersisted.includes(field) || isSame(value, others[field]),
  )
}

const fieldsOf = (state: unknown) => (state as RecordOf<{ [field: string]: unknown }>).toObject()
