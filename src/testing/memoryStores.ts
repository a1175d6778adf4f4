import { memoryStore } from '#/testing/memoryStore'

/** Both stores of a device, which outlive the app that runs on it. */
export function memoryStores() {
  const plain = memoryStore()
  const secure = memoryStore()
  return {
    records: plain.records,
    secrets: secure.records,
    stores: { keyValueStore: plain.store, secureStore: secure.store },
  }
}
