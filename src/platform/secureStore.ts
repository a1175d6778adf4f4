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
  set: async (key, value) => (await library()).setItemAsync(key, value),
  remove: async (key) => (await library()).deleteItemAsync(key),
})
