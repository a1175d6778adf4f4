import { Image } from 'expo-image'
import { files } from '#/platform/files'
import { RefusedDownload } from '#/platform/RefusedDownload'

/** The addresses of all files on the phone. */
const mockFiles = new Set<string>()
let mockSize = 50 * 2 ** 20
let mockFailure = ''
let mockDownload = Promise.resolve()
let mockSignal: AbortSignal | undefined

jest.mock('expo-file-system', () => {
  class File {
    uri: string
    constructor(folder: { uri: string } | string, name?: string) {
      this.uri = typeof folder === 'string' ? folder : `${folder.uri}/${name}`
    }
    get exists() {
      return mockFiles.has(this.uri)
    }
    get name() {
      return this.uri.split('/').at(-1)
    }
    get size() {
      return mockSize
    }
    delete() {
      mockFiles.delete(this.uri)
    }
    async copy(to: File) {
      mockFiles.add(to.uri)
    }
    write() {
      mockFiles.add(this.uri)
    }
    move(to: File) {
      this.delete()
      mockFiles.add(to.uri)
    }
    static async downloadFileAsync(_: string, to: File, { signal }: { signal: AbortSignal }) {
      mockSignal = signal
      mockFiles.add(to.uri)
      await mockDownload
      if (mockFailure) throw new Error(mockFailure)
    }
  }
  class Directory {
    uri: string
    constructor(parent: { uri: string }, name: string) {
      this.uri = `${parent.uri}/${name}`
    }
    get exists() {
      return [...mockFiles].some((uri) => uri.startsWith(`${this.uri}/`))
    }
    create() {}
    list() {
      const inside = [...mockFiles].filter((uri) => uri.startsWith(`${this.uri}/`))
      return inside.map((uri) => new File(uri))
    }
  }
  return { File, Directory, Paths: { cache: { uri: 'cache' }, document: { uri: 'document' } } }
})

test('a failed download leaves no file, and can be repeated', async () => {
  const download = () => files.download('https://service.test/1', '1.png', 'u1')
  const refusals = ['response has status 404', 'response has status: 404']
  for (const reason of ['The connection was lost', ...refusals]) {
    mockFailure = `Unable to download a file: ${reason}`
    const failure = await download().catch((error: unknown) => error)
    expect(failure instanceof RefusedDownload).toBe(refusals.includes(reason))
    expect([await files.find('1.png', 'u1'), mockFiles.size]).toEqual([null, 0])
  }
  mockFailure = ''
  expect(await download()).toBe('cache/files/u1/1.png')
  expect([...mockFiles]).toEqual([await files.find('1.png', 'u1')])
})

test('clearing removes what was written and downloaded, and a download that is still running', async () => {
  const clearCaches = [
    jest.spyOn(Image, 'clearDiskCache').mockResolvedValue(true),
    jest.spyOn(Image, 'clearMemoryCache').mockResolvedValue(true),
  ]
  const orders = await files.write('Ann Muñoz-Orders.pdf', '')
  expect([orders, await files.find('Ann Muñoz-Orders.pdf')]).toEqual([
    'document/files/Ann Muñoz-Orders.pdf',
    orders,
  ])
  let finish = () => {}
  mockDownload = new Promise((resolve) => (finish = resolve))
  const late = files.download('https://service.test/2', '2.png')
  await files.clear()
  expect(mockSignal?.aborted).toBe(true)
  finish()
  await expect(late).rejects.toThrow('signed out')
  expect([...mockFiles]).toEqual([])
  for (const clear of clearCaches) expect(clear).toHaveBeenCalled()
})

test('a copy of a picked file survives the clearing that spares it, until it is released', async () => {
  for (const name of ['1', '2']) await files.copy('cache/picked.jpg', name)
  await files.clear(['1'])
  expect([...mockFiles]).toEqual([await files.find('1')])
  // Nothing but the cache holds it from then on.
  expect([await files.release('1'), await files.release('1')]).toEqual(['cache/files/1', null])
  await files.clear()
  expect(await files.find('1')).toBeNull()
})

test('a picked file that the system has removed is not sent, and none above 50 MB', async () => {
  const picked = { uri: 'cache/picked.jpg', type: 'image/jpg', name: 'image_file.jpg' }
  mockFiles.add(picked.uri)
  await expect(files.part(picked)).resolves.toMatchObject(picked)
  mockSize = 50 * 2 ** 20 + 1
  await expect(files.part(picked)).rejects.toThrow("Files above 50 MB can't be sent")
  mockFiles.delete(picked.uri)
  await expect(files.part(picked)).rejects.toThrow('image_file.jpg is no longer on this phone')
})
