import {
  getPendingResultAsync,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker'
import { Platform } from 'react-native'
import { imagePicker } from '#/platform/imagePicker'

jest.mock('expo-image-picker', () => ({
  launchCameraAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
  getPendingResultAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}))
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: {
    manipulate: (uri: string, { maxWidth, maxHeight }: { maxWidth: number; maxHeight: number }) => {
      const saved = { uri: `${uri} in ${maxWidth}x${maxHeight}`, width: 1, height: 1 }
      const release = () => undefined
      return { renderAsync: async () => ({ saveAsync: async () => saved, release }), release }
    },
  },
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

test.each([
  ['a profile photo', { square: true }, 'image/jpeg', 'me in 1000x1000'],
  ['a photo for a chat', {}, 'image/jpeg', 'me in 4096x4096'],
  ['a GIF', {}, 'image/gif', 'me'],
])('%s is re-encoded if it can hold a location', async (_, options, mimeType, uri) => {
  const picked = { canceled: false, assets: [{ uri: 'me', mimeType }] }
  jest.mocked(launchImageLibraryAsync).mockResolvedValue(picked as never)
  expect(await imagePicker.choose(options)).toMatchObject({ uri, mimeType })
})
