import { readStore, writeStore } from '#/platform/browserDatabase'
import type { KeyValueStore } from '#/platform/keyValueStore'

const write = (change: (store: IDBObjectStore) => void) => writeStore('records', change)

export const keyValueStore: KeyValueStore = {
  async get(key) {
    const value: string | undefined = await readStore('records', (store) => store.get(key))
    return value ?? null
  },
  set: (key, value) => write((store) => store.put(value, key)),
  remove: (key) => write((store) => store.delete(key)),
  setMany: (values) =>
    write((store) => {
      for (const [key, value] of Object.entries(values)) store.put(value, key)
    }),
  removeMany: (keys) =>
    write((store) => {
      for (const key of keys) store.delete(key)
    }),
  async keys(prefix = '') {
    const range = IDBKeyRange.bound(prefix, `${prefix}\uffff`)
    const keys = await readStore('records', (store) => store.getAllKeys(range))
    return (keys ?? []).map(String)
  },
}
