import { readStore, writeStore } from '#/platform/browserDatabase'
import type { KeyValueStore } from '#/platform/keyValueStore'

const write = (change: (store: IDBObjectStore) => void) => writeStore('records', change)

const read = (key: string): Promise<string | undefined> =>
  readStore('records', (store) => store.get(key))

export const keyValueStore: KeyValueStore = {
  get: async (key) => (await read(key)) ?? null,
  async getMany(keys) {
    const found = new Map<string, string>()
    await Promise.all(
      keys.map(async (key) => {
        const value = await read(key)
        if (value !== undefined) found.set(key, value)
      }),
    )
    return found
  },
  set: (key, value) => write((store) => store.put(value, key)),
  remove: (key) => write((store) => store.delete(key)),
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
