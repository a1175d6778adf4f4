import { DatabaseSync as MockDatabase, type SQLInputValue } from 'node:sqlite'
import { keyValueStore } from '#/platform/keyValueStore'

// The phones' package around the same database.
jest.mock('expo-sqlite', () => ({
  openDatabaseAsync: async () => {
    const database = new MockDatabase(':memory:')
    return {
      execAsync: async (statements: string) => database.exec(statements),
      runAsync: async (statement: string, values: SQLInputValue[]) =>
        database.prepare(statement).run(...values),
      getFirstAsync: async (statement: string, ...values: SQLInputValue[]) =>
        database.prepare(statement).get(...values) ?? null,
      getAllAsync: async (statement: string, ...values: SQLInputValue[]) =>
        database.prepare(statement).all(...values),
    }
  },
}))

test('any key and value can be stored, read and removed', async () => {
  const { get, getMany, set, remove, removeMany, keys } = keyValueStore
  const odd = `a:'%_"\n[1]é😀`
  await set(odd, odd)
  await set('a:2', '')
  await set('ab', '{"a":1}')
  await set('a:2', 'new')
  expect(await get(odd)).toBe(odd)
  expect(await get('none')).toBeNull()
  expect(await getMany([odd, 'a:2', 'none'])).toEqual(
    new Map([
      [odd, odd],
      ['a:2', 'new'],
    ]),
  )
  expect((await keys('a:')).sort()).toEqual([odd, 'a:2'].sort())
  await removeMany([odd, 'none'])
  await remove('a:2')
  expect(await keys()).toEqual(['ab'])
})
