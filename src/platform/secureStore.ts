import { Platform } from 'react-native'
import { repeatRead } from '#/platform/repeatRead'
import { splitStore } from '#/platform/splitStore'

/** Texts kept encrypted by the device, whatever their length and whatever their key holds. */
export interface SecureStore {
  get(key: string): Promise<string | null>
  set(key: string, value: string): Promise<void>
  remove(key: string): Promise<void>
}

const library = () => import('expo-secure-store')

/** No other entry has this key: `splitStore` makes none that begins with a dot and a "t". */
const TEST_KEY = '.test'

/** The entries of the system's store: short texts under plain keys. */
const entries: SecureStore = {
  async get(key) {
    const { getItemAsync } = await library()
    const read = () => getItemAsync(key)
    try {
      return await repeatRead(read)
    } catch (error) {
      // Android can lose the key that encrypted an entry. Such an entry never becomes readable again, and would
      // also block its replacement, which reads it first.
      if (Platform.OS !== 'android' || !(await isWorking())) throw error
      try {
        // The whole store may have been down until now.
        return await read()
      } catch {
        await entries.remove(key)
        return null
      }
    }
  },
  async set(key, value) {
    const { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, setItemAsync } = await library()
    // Backups must not copy a session to another device.
    await setItemAsync(key, value, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY })
  },
  remove: async (key) => (await library()).deleteItemAsync(key),
}

/** Whether a new entry can be written and read. */
async function isWorking() {
  const { getItemAsync } = await library()
  try {
    await entries.set(TEST_KEY, 'test')
    return (await getItemAsync(TEST_KEY)) === 'test'
  } catch {
    return false
  }
}

export const secureStore: SecureStore = splitStore(entries)
