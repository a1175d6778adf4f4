import { getPendingResultAsync, launchCameraAsync } from 'expo-image-picker'
import { Platform } from 'react-native'
import { imagePicker } from '#/platform/imagePicker'

jest.mock('expo-image-picker', () => ({
  launchCameraAsync: jest.fn(),
  getPendingResultAsync: jest.fn(),
}))
const mockStore = new Map<string, string>()
jest.mock('#/platform/keyValueStore', () => ({
  keyValueStore: {
    get: async (key: string) => mockStore.get(key) ?? null,
    set: async (key: string, value: string) => void mockStore.set(key, value),
    remove: async (key: string) => void mockStore.delete(key),
  },
}))

test('a photo is recovered once, and only for its purpose, when Android ended the app', async () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const photo = { canceled: false, assets: [{ uri: 'file:///me.jpg', width: 1, height: 1 }] }
  jest.mocked(getPendingResultAsync).mockResolvedValue(photo as never)
  jest.mocked(launchCameraAsync).mockReturnValue(new Promise(() => undefined))

  void imagePicker.take({ purpose: 'avatar of u1' })
  await new Promise((resolve) => setTimeout(resolve))
  expect(await imagePicker.recover('avatar of u2')).toBeNull()
  expect(await imagePicker.recover('avatar of u1')).toMatchObject({ uri: 'file:///me.jpg' })
  expect(await imagePicker.recover('avatar of u1')).toBeNull()
})
