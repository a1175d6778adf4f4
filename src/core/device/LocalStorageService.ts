import { reporter } from '#/core/reporting/reporter'
import { secureStore } from '#/platform/secureStore'

/** The system's own errors quote keys and classes, and toasts would show them. */
async function attempt<T>(operation: Promise<T>): Promise<T> {
  try {
    return await operation
  } catch (error) {
    reporter.captureException(error)
    throw new Error(
      'The secure storage of this device is not available right now. Try again later.',
    )
  }
}

/**
 * Small texts in the device's secure store, shared by all users of the device. Use `deviceRecord` for
 * JSON records. A missing key reads as null.
 */
export const LocalStorageService = {
  set: (key: string, value: string) => attempt(secureStore.set(key, value)),
  get: (key: string) => attempt(secureStore.get(key)),
  remove: (key: string) => attempt(secureStore.remove(key)),
}
