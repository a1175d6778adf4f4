import { LocalStorageService } from '#/core/device/LocalStorageService'
import type { Schema } from '#/core/http/schemas'
import { createPromiseQueue } from '#/platform/promiseQueue'

const enqueue = createPromiseQueue()

/**
 * A small JSON record in the device's secure store. `initial` replaces a record that is missing or
 * can't be parsed; without a schema any JSON value but null counts as sound.
 */
export function deviceRecord<T>(key: string, initial: T, schema?: Schema<T>) {
  async function load(): Promise<T> {
    const text = await LocalStorageService.get(key)
    try {
      const value = JSON.parse(text ?? 'null')
      return value === null ? initial : schema ? schema(value) : value
    } catch {
      return initial
    }
  }

  return {
    /** Rejects when the store can't be read. */
    read: () => enqueue(load, key),

    /**
     * Writes the result of `update` and returns it. Changes run one after another, each to its end even
     * when the saga that started it is cancelled, so that none is lost. Rejects without writing when
     * the store can't be read.
     */
    change: (update: (value: T) => T) =>
      enqueue(async () => {
        const value = await load()
        // Before the update, which may change the value in place.
        const text = JSON.stringify(value)
        const next = update(value)
        // The secure store is slow: a clean-up that removes nothing needs no write.
        if (JSON.stringify(next) !== text) await LocalStorageService.set(key, JSON.stringify(next))
        return next
      }, key),
  }
}
