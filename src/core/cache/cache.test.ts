/*
 * Runs `LocalCache` against a store in memory to check eviction, simultaneous writes and recovery
 * of the LRU order. The tests share one store and build on each other's entries, so they have to
 * run in this order.
 */
import { LocalCache } from '#/core/cache/LocalCache'
import { reporter } from '#/core/reporting/reporter'

const mockDevice = jest.requireActual('#/testing/memoryStore').memoryStore()
// The getter puts off reading `mockDevice` until the store is used, because Jest moves this call
// above the constant.
jest.mock('#/platform/keyValueStore', () => ({
  get keyValueStore() {
    return mockDevice.store
  },
}))

const order = () => JSON.parse(mockDevice.records.get('vantor:_lru') ?? '[]')

test('evicts the least recently used text', async () => {
  const keys = Array.from({ length: 50_000 }, (_, index) => `k${index}`)
  // The order is exactly at its limit, though just two of its keys have entries.
  await mockDevice.store.set('vantor:_lru', JSON.stringify(keys))
  for (const key of ['k0', 'k1'])
    await mockDevice.store.set(`vantor:${key}`, JSON.stringify({ created: '', value: key }))

  const write = jest.spyOn(mockDevice.store, 'set')
  expect(await LocalCache.get('k0')).toBe('k0')
  // A read is noted in memory and not written yet.
  expect(write).not.toHaveBeenCalled()

  // Moving "k0" to the end and adding "new" makes 50,001 keys, so the first one, "k1", is evicted.
  await LocalCache.set('new', 'text')
  expect(await LocalCache.get('k1')).toBeUndefined()
  expect(await LocalCache.get('k0')).toBe('k0')
  expect(order()).toHaveLength(50_000)
  expect(order().slice(-2)).toEqual(['k0', 'new'])
})

test('keeps all texts that are set at the same time', async () => {
  await mockDevice.store.remove('vantor:_lru')
  await Promise.all(['a', 'b', 'c'].map((key) => LocalCache.set(key, key)))
  await LocalCache.removeMany(['b'])
  expect(order().slice(-2)).toEqual(['a', 'c'])
  expect(await LocalCache.getAllKeys({ startsWith: 'b' })).toEqual([])
})

test('keeps the LRU order when the device is full, and rebuilds a corrupt one', async () => {
  const full = jest.spyOn(mockDevice.store, 'set')
  full.mockImplementation(async (key) => {
    if (key === 'vantor:_lru') throw new Error('Full')
  })
  const report = jest.spyOn(reporter, 'captureException').mockReturnValue()
  await expect(LocalCache.set('unordered', '')).rejects.toThrow('Full')
  await LocalCache.removeMany(['k0', 'new'])
  // Only `removeMany` reports the failure; `set` passed its own on to the caller.
  expect(report).toHaveBeenCalledTimes(1)
  expect(await LocalCache.getAllKeys()).not.toContain('new')
  full.mockRestore()
  await LocalCache.set('next', '')
  // "unordered" was noted before the failed write and kept for the next one.
  expect(order().slice(-2)).toEqual(['unordered', 'next'])

  // Broken JSON makes the cache list its stored keys instead, in no promised sequence.
  await mockDevice.store.set('vantor:_lru', '{')
  await LocalCache.set('last', '')
  expect(order()).toEqual(expect.arrayContaining(['a', 'c', 'next', 'last']))
})
