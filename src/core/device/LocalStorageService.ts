import { secureStore } from '#/platform/secureStore'

/**
 * Small records that belong to this device, whoever is signed in. Features keep the JSON text of a
 * value; one that was never kept reads as null.
 */
export const LocalStorageService = {
  set: (key: string, value: string) => secureStore.set(key, value),
  get: (key: string) => secureStore.get(key),
  remove: (key: string) => secureStore.remove(key),
}
