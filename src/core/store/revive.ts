import { List, Map, OrderedMap, Record, type RecordOf, Set } from 'immutable'

export type States = Readonly<{ [name: string]: unknown }>

export const isObject = (value: unknown): value is States =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/**
 * Converts stored JSON to the type of its initial value: Immutable's Record, List and so on. The
 * entries of lists and maps stay plain data. A stored value of another type is corrupt, or from an
 * older version, and gives way to the initial value.
 */
function revive(initial: unknown, stored: unknown): unknown {
  if (initial === null || initial === undefined) return stored
  if (List.isList(initial)) return Array.isArray(stored) ? List(stored) : initial
  if (Set.isSet(initial)) return Array.isArray(stored) ? Set(stored) : initial
  if (Array.isArray(initial)) return Array.isArray(stored) ? stored : initial
  if (typeof initial !== 'object')
    return stored === null || typeof stored === typeof initial ? stored : initial

  if (!isObject(stored)) return initial
  if (Record.isRecord(initial)) return reviveRecord(initial as AnyRecord, stored)
  if (OrderedMap.isOrderedMap(initial)) return OrderedMap(stored)
  return Map.isMap(initial) ? Map(stored) : stored
}

type AnyRecord = RecordOf<{ [field: string]: unknown }>

/** Missing fields keep their initial values; unknown ones are dropped. */
function reviveRecord(initial: AnyRecord, stored: States) {
  return initial.withMutations((record) => {
    for (const [name, value] of Object.entries(stored))
      if (record.has(name)) record.set(name, revive(initial[name], value))
  })
}

/**
 * Restores a slice that may have changed since the app started. Entries that its lists gained since
 * are appended to the stored ones; any other change is overwritten by the stored state.
 */
export function reviveSlice(initial: unknown, present: unknown, stored: unknown) {
  const restored = revive(initial, stored)
  if (present === initial || !Record.isRecord(restored)) return restored
  const [then, since, back] = [initial, present, restored] as [AnyRecord, AnyRecord, AnyRecord]
  return back.withMutations((record) => {
    for (const [name, value] of Object.entries(since.toObject())) {
      const list = back[name]
      if (value !== then[name] && List.isList(value) && List.isList(list))
        record.set(name, list.concat(value))
    }
  })
}
