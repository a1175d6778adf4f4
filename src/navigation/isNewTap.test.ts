/*
 * Checks that a tap counts once, where each `run` stands for one start of the app: the module
 * loses its memory, while the mocked store lives on.
 */
import { memoryStore } from '#/testing/memoryStore'

/**
 * Jest lets the factory of a hoisted mock use an outer variable only if its name starts with
 * `mock`.
 */
const mockStore = memoryStore().store
jest.mock('#/platform/keyValueStore', () => ({ keyValueStore: mockStore }))

/** Starts the app, taps these notifications, and gives those that are new to it. */
async function run(...ids: string[]) {
  jest.resetModules()
  const { isNewTap }: typeof import('#/navigation/isNewTap') = require('#/navigation/isNewTap')
  const answers = await Promise.all(ids.map(isNewTap))
  return ids.filter((_, index) => answers[index])
}

test('a tap on a notification is handled once, also after a restart of the app', async () => {
  expect(await run('one', 'one', 'two')).toEqual(['one', 'two'])
  expect(await run('one', 'one', 'three')).toEqual(['three'])
  // 'one' is still the stored id: 'three' was not the first tap of its run, and only the first is
  // stored.
  expect(await run('one')).toEqual([])
  expect(await run('four')).toEqual(['four'])
})
