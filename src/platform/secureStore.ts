import { splitStore } from '#/platform/splitStore'

/** Texts kept encrypted by the device, whatever their length and whatever their key holds. */
export interface SecureStore {
  get(key: string): Promise<string | null>
  set(key: string, value: string): Promise<void>
  remove(key: string): Promise<void>
}

const library = () => import('expo-secure-store')

export const secureStore: SecureStore = splitStore({
  get: async (key) => (await library()).getItemAsync(key),
  async set(key, value) {
    const { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, setItemAsync } = await library()
    // Backups must not copy a session to another device.
    await setItemAsync(key, value, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY })
  },
  remove: async (key) => (await library()).deleteItemAsync(key),
})
