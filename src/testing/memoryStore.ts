/*
 * Keeps texts in a Map behind the asynchronous store interface; `records` is that same Map, so
 * tests can fill or inspect it directly.
 */
import type { KeyValueStore } from '#/platform/keyValueStore'

/** A device's store for texts, empty at first. */
export function memoryStore() {
  const records = new Map<string, string>()
  const store: KeyValueStore = {
    get: async (key) => records.get(key) ?? null,
    // Leaves out keys without a record, where `get` gives null.
    getMany: async (keys) => new Map([...records].filter(([key]) => keys.includes(key))),
    set: async (key, value) => void records.set(key, value),
    remove: async (key) => void records.delete(key),
    removeMany: async (keys) => {
      for (const key of keys) records.delete(key)
    },
    keys: async (prefix = '') => [...records.keys()].filter((key) => key.startsWith(prefix)),
  }
  return { records, store }
}
