import { Platform } from 'react-native'
import { secureStore } from '#/platform/secureStore'

const mockEntries = new Map<string, string>()
/** Entries whose key is lost, and how many calls fail because the whole store is down. */
const mockFaults = { lost: new Set<string>(), down: 0 }

jest.mock('expo-secure-store', () => {
  const check = (isBroken = false) => {
    if (isBroken || mockFaults.down-- > 0) throw new Error('Could not decrypt the value')
  }
  return {
    getItemAsync: async (key: string) => {
      check(mockFaults.lost.has(key))
      return mockEntries.get(key) ?? null
    },
    setItemAsync: async (key: string, value: string) => {
      check()
      mockEntries.set(key, value)
      mockFaults.lost.delete(key)
    },
    deleteItemAsync: async (key: string) => {
      mockEntries.delete(key)
      mockFaults.lost.delete(key)
    },
  }
})

beforeEach(async () => {
  mockEntries.clear()
  mockFaults.down = 0
  await secureStore.set('token', 'kept')
})

describe.each(['android', 'ios'] as const)('on %s', (system) => {
  beforeEach(() => void jest.replaceProperty(Platform, 'OS', system))

  test('a store that fails for a moment loses nothing', async () => {
    mockFaults.down = 2
    expect(await secureStore.get('token')).toBe('kept')
  })

  test('an entry stays while the whole store is down', async () => {
    mockFaults.down = 6
    await expect(secureStore.get('token')).rejects.toThrow('decrypt')
    mockFaults.down = 0
    expect(await secureStore.get('token')).toBe('kept')
  })
})

test('on Android, an entry that alone is unreadable counts as missing, and can be replaced', async () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  await secureStore.set('notices', 'x'.repeat(5000))
  mockFaults.lost = new Set(['token', 'notices.-a-1'])
  expect(await secureStore.get('notices')).toBeNull()
  await secureStore.set('token', 'new')
  expect(await secureStore.get('token')).toBe('new')
})

test('on Android, an entry stays when the store has only just recovered', async () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  mockFaults.down = 3
  expect(await secureStore.get('token')).toBe('kept')
})

test('on iOS it stays: the phone may be locked', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  mockFaults.lost = new Set(['token'])
  await expect(secureStore.get('token')).rejects.toThrow('decrypt')
  mockFaults.lost.clear()
  expect(await secureStore.get('token')).toBe('kept')
})
