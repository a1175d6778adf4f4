import { secureStore } from '#/platform/secureStore'

/**
 * Small texts in the device's secure store, shared by all users of the device. Use `deviceRecord` for
 * JSON records. A missing key reads as null.
 */
export const LocalStorageService = {
  set: (key: string, value: string) => secureStore.set(key, value),
  get: (key: string) => secureStore.get(key),
  remove: (key: string) => secureStore.remove(key),
}
