import { Asset } from 'expo-media-library'
import { mediaLibrary } from '#/platform/mediaLibrary'

jest.mock('expo-media-library', () => ({ Asset: { create: jest.fn() } }))
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  File: class {
    uri: string
    constructor(...parts: string[]) {
      this.uri = parts.join('/')
    }
    async copy() {}
    delete() {}
  },
}))

test.each([
  ['QR_HighSchoolVisit.png', 'QR_HighSchoolVisit.png'],
  ["QR_Meet&Greet'sDay.png", 'QR_Meet_Greet_sDay.png'],
  ['../été 1.jpg', '_._été 1.jpg'],
])('%s is saved as %s', async (name, expected) => {
  await mediaLibrary.save('file:///picked.png', name)
  expect(Asset.create).toHaveBeenLastCalledWith(`file:///cache/${expected}`)
})
