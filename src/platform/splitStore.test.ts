import { splitStore } from '#/platform/splitStore'

/** A store with the limits of a phone's: plain keys, and values of at most 2048 bytes. */
const phoneStore = () => {
  const entries = new Map<string, string>()
  let writesLeft = Number.POSITIVE_INFINITY
  return {
    entries,
    failAfter: (writes: number) => {
      writesLeft = writes
    },
    get: async (key: string) => entries.get(key) ?? null,
    async set(key: string, value: string) {
      if (!/^[\w.-]+$/.test(key)) throw new Error(`The key ${key} is refused`)
      if (Buffer.byteLength(value) > 2048) throw new Error(`The value of ${key} is too long`)
      if (writesLeft === 0) throw new Error('The phone is out of power')
      writesLeft -= 1
      entries.set(key, Buffer.from(value).toString())
    },
    async remove(key: string) {
      entries.delete(key)
    },
  }
}

test.each([
  ['nothing', ''],
  ['a short text', 'true'],
  ['a text that looks like an entry', 'a 3'],
  ['a long text', 'x'.repeat(50_000)],
  ['a long text of wide letters', 'ж€😀'.repeat(3000)],
])('keeps %s, and nothing of it once removed', async (_, value) => {
  const phone = phoneStore()
  const store = splitStore(phone)
  await store.set('u-1/ä_SETTINGS', value)
  await store.set('u-1/ä_SETTINGS', value)
  expect(await store.get('u-1/ä_SETTINGS')).toBe(value)
  expect(await store.get('u-1_ä_SETTINGS')).toBeNull()
  await store.remove('u-1/ä_SETTINGS')
  expect(phone.entries.size).toBe(0)
})

test('an interrupted write keeps the previous value', async () => {
  const phone = phoneStore()
  const store = splitStore(phone)
  await store.set('token', 'old'.repeat(2000))
  phone.failAfter(2)
  await expect(store.set('token', 'new'.repeat(2000))).rejects.toThrow('out of power')
  expect(await store.get('token')).toBe('old'.repeat(2000))
})

test('concurrent writes leave one whole value', async () => {
  const store = splitStore(phoneStore())
  await Promise.all([store.set('token', 'a'.repeat(9000)), store.set('token', 'b'.repeat(5000))])
  expect(await store.get('token')).toBe('b'.repeat(5000))
})
