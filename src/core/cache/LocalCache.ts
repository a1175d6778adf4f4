import { getDateIsoString } from '#/core/dates/dates'
import { reporter } from '#/core/reporting/reporter'
import { parseJson } from '#/core/utils/parseJson'
import { keyValueStore } from '#/platform/keyValueStore'
import { lifecycle } from '#/platform/lifecycle'
import { createPromiseQueue } from '#/platform/promiseQueue'

const NAMESPACE = 'vantor:'
/** Holds the keys in LRU order, least recently used first. */
const ORDER = `${NAMESPACE}_lru`
const LIMIT = 50_000

const report = (error: unknown) => reporter.captureException(error)

const read = async (storeKey: string) => parseJson(await keyValueStore.get(storeKey))

/**
 * The keys used since the LRU order was last written, and whether each entry still exists. Reads are
 * only collected here: writing the list of all keys for each would be slow. It is written with the next
 * change, or when the app goes to the background.
 */
let uses = new Map<string, boolean>()
let watching = false

function note(key: string, exists: boolean) {
  uses.delete(key)
  uses.set(key, exists)
  if (watching) return
  watching = true
  lifecycle.watch((state) => {
    if (state !== 'active') saveOrder().catch(report)
  })
}

const enqueue = createPromiseQueue()

const saveOrder = () =>
  enqueue(async () => {
    if (!uses.size) return
    const noted = uses
    uses = new Map()
    try {
      const stored = await keyValueStore.get(ORDER)
      const keys = parseJson(stored)
      // Entries missing from the order would never be evicted.
      const known: string[] = Array.isArray(keys) ? keys : await LocalCache.getAllKeys()
      const order = known.filter((key) => !noted.has(key))
      for (const [key, exists] of noted) if (exists) order.push(key)
      const evicted = order.splice(0, order.length - LIMIT).filter((key) => !uses.has(key))
      if (evicted.length) await keyValueStore.removeMany(evicted.map((key) => NAMESPACE + key))
      const next = JSON.stringify(order)
      // The order stays the same while one entry is written again and again.
      if (next !== stored) await keyValueStore.set(ORDER, next)
    } catch (error) {
      uses = new Map([...noted, ...uses])
      throw error
    }
  })

/** An LRU cache on the device, for texts that the app can fetch again. */
export const LocalCache = {
  async set(key: string, value: string) {
    const entry = JSON.stringify({ created: getDateIsoString(), value })
    await keyValueStore.set(NAMESPACE + key, entry)
    note(key, true)
    await saveOrder()
  },

  async get(key: string) {
    const entry = await read(NAMESPACE + key)
    const value = (entry as { value?: unknown } | null | undefined)?.value
    if (typeof value !== 'string') return undefined
    note(key, true)
    return value
  },

  /** All of them are gone, or none: an app that ends meanwhile leaves no half. */
  async removeMany(keys: readonly string[]) {
    await keyValueStore.removeMany(keys.map((key) => NAMESPACE + key))
    for (const key of keys) note(key, false)
    // The entries are gone, even if a full device can't write their order.
    await saveOrder().catch(report)
  },

  async getAllKeys({ startsWith = '' } = {}) {
    const keys = await keyValueStore.keys(NAMESPACE + startsWith)
    return keys.filter((key) => key !== ORDER).map((key) => key.slice(NAMESPACE.length))
  },
}
