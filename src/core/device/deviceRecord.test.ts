/*
 * Runs `deviceRecord` on an in-memory store put in place of the secure store's `get` and `set`, to
 * check that changes are queued and that unreadable records are handled.
 */
import { deviceRecord } from '#/core/device/deviceRecord'
import { texts } from '#/core/http/schemas'
import { reporter } from '#/core/reporting/reporter'
import { secureStore } from '#/platform/secureStore'
import { memoryStore } from '#/testing/memoryStore'

const add = (id: string) => (ids: string[]) => [...ids, id]

function start(stored?: string) {
  const { store, records } = memoryStore()
  if (stored !== undefined) records.set('READ', stored)
  jest.spyOn(secureStore, 'get').mockImplementation(store.get)
  jest.spyOn(secureStore, 'set').mockImplementation(store.set)
  return { records, notices: deviceRecord('READ', [], texts) }
}

afterEach(() => jest.restoreAllMocks())

test('changes made at the same time are all kept, and a failed read overwrites nothing', async () => {
  const { records, notices } = start('["a"]')
  const again = deviceRecord('READ', [], texts)
  // Both objects use the same key and so share a queue; otherwise each could read `["a"]` and the
  // later write would drop the other's entry.
  const changes = [notices.change(add('b')), again.change(add('c'))]
  expect(await notices.read()).toEqual(['a', 'b', 'c'])
  await Promise.all(changes)

  const report = jest.spyOn(reporter, 'captureException').mockReturnValue()
  const failure = new Error('Could not decrypt READ')
  // Fails one read only, so the last change also proves that a rejection doesn't block the queue.
  jest.spyOn(secureStore, 'get').mockRejectedValueOnce(failure)
  await expect(notices.change(add('d'))).rejects.toThrow('storage of this device is not available')
  expect(report).toHaveBeenCalledWith(failure)
  expect(records.get('READ')).toBe('["a","b","c"]')
  expect(await notices.change(add('e'))).toEqual(['a', 'b', 'c', 'e'])
})

// `{}` is valid JSON, but the schema for texts turns it down.
test.each([undefined, '', '["a', 'null', '{}'])(
  'the stored text %j counts as missing',
  async (stored) => {
    const { notices } = start(stored)
    expect(await notices.change(add('b'))).toEqual(['b'])
  },
)
