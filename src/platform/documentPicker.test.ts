import { getDocumentAsync } from 'expo-document-picker'
import { File } from 'expo-file-system'
import { Platform } from 'react-native'
import { documentPicker } from '#/platform/documentPicker'

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }))
jest.mock('expo-file-system', () => ({ File: jest.fn(), Paths: {} }))

test('a document that is too large to be sent is refused before it is copied', async () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const film = { uri: 'content://film', name: 'film.mp4', size: 51 * 2 ** 20, lastModified: 0 }
  jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: false, assets: [film] })
  await expect(documentPicker.choose()).rejects.toThrow("Files above 50 MB can't be sent")
  expect(File).not.toHaveBeenCalled()
})
