import { files } from '#/platform/files'

/** The addresses of all files on the phone. */
const mockFiles = new Set<string>()
let mockIsCut = false

jest.mock('expo-file-system', () => {
  class File {
    uri: string
    constructor(folder: { uri: string }, name: string) {
      this.uri = `${folder.uri}/${name}`
    }
    get exists() {
      return mockFiles.has(this.uri)
    }
    delete() {
      mockFiles.delete(this.uri)
    }
    move(to: File) {
      this.delete()
      mockFiles.add(to.uri)
    }
    static async downloadFileAsync(_: string, to: File) {
      mockFiles.add(to.uri)
      if (mockIsCut) throw new Error('The connection was lost')
    }
  }
  class Directory {
    uri: string
    constructor(parent: { uri: string }, name: string) {
      this.uri = `${parent.uri}/${name}`
    }
    create() {}
  }
  return { File, Directory, Paths: { cache: { uri: 'cache' } } }
})

test('half a download is no file, and the next one is whole', async () => {
  const download = () => files.download('https://service.test/1', '1.png', 'u1')
  mockIsCut = true
  await expect(download()).rejects.toThrow('lost')
  expect([await files.find('1.png', 'u1'), mockFiles.size]).toEqual([null, 0])
  mockIsCut = false
  expect(await download()).toBe('cache/u1/1.png')
  expect([...mockFiles]).toEqual([await files.find('1.png', 'u1')])
})
