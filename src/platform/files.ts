import { fileName } from '#/platform/fileName'
import { RefusedDownload } from '#/platform/RefusedDownload'
import { failIfTooLarge, UnsendableFile } from '#/platform/UnsendableFile'

export interface FilePart {
  uri: string
  /** The media type, such as "image/png". */
  type: string
  name: string
}

/**
 * Files that the app keeps until the user signs out, each under a name of its own, which ends the file's
 * address. A folder sets the files of one owner apart.
 */
export interface Files {
  /** The address of the file kept under this name, or null. */
  find(name: string, folder?: string): Promise<string | null>
  /**
   * Downloads the file into the cache, which the system may empty, and returns its address. A download
   * that fails leaves nothing behind. Rejects with `RefusedDownload` when the service refuses the file.
   */
  download(url: string, name: string, folder?: string): Promise<string>
  /** Decodes Base64 into a file outside the cache, which the system doesn't delete. Returns its address. */
  write(name: string, base64: string): Promise<string>
  /** Copies a picked file, which lies in a cache that the system may empty. */
  copy(uri: string, name: string): Promise<void>
  /** Moves a file that was written or copied into the cache, and returns its address there, or null. */
  release(name: string): Promise<string | null>
  /** Removes a file that was written or copied. */
  remove(name: string): Promise<void>
  /** Removes all of them but those `spared`, and cached pictures. */
  clear(spared?: readonly string[]): Promise<void>
  /**
   * A picked or kept file as a part of a form that is sent: `form.append('file', part)`. Throws an
   * `UnsendableFile` when the file is gone or too large: while being sent, that would look like a lost
   * network, and be repeated.
   */
  part(file: FilePart): Promise<Blob>
}

/** Apart from what the system and packages keep in the same place. */
const ROOT = 'files'

const rootOf = async (place: 'cache' | 'document') => {
  const { Directory, Paths } = await import('expo-file-system')
  return new Directory(Paths[place], ROOT)
}

const fileAt = async (place: 'cache' | 'document', name: string, folder?: string) => {
  const { Directory, File } = await import('expo-file-system')
  const root = await rootOf(place)
  const directory = folder ? new Directory(root, fileName(folder)) : root
  directory.create({ idempotent: true, intermediates: true })
  return new File(directory, fileName(name))
}

/** The package names the status only in the text of its error, which differs between the systems. */
const isRefused = (error: unknown) =>
  error instanceof Error && /response has status:? \d/.test(error.message)

let downloads = 0
/** Ends the running downloads when the files are cleared: one for the last user must not arrive later. */
let clearing = new AbortController()

export const files: Files = {
  async find(name, folder) {
    for (const place of ['document', 'cache'] as const) {
      const file = await fileAt(place, name, folder)
      if (file.exists) return file.uri
    }
    return null
  },
  async download(url, name, folder) {
    const { signal } = clearing
    const { File } = await import('expo-file-system')
    downloads += 1
    const arriving = await fileAt('cache', `${Date.now()}-${downloads}.part`)
    try {
      // Without a signal, Android writes the file on the thread that all native modules share: no request
      // would get through until it has arrived.
      await File.downloadFileAsync(url, arriving, { signal })
      if (signal.aborted) throw new Error('The user has signed out')
      const file = await fileAt('cache', name, folder)
      await arriving.move(file, { overwrite: true })
      return file.uri
    } catch (error) {
      if (arriving.exists) arriving.delete()
      throw isRefused(error) ? new RefusedDownload(`${name} was refused`) : error
    }
  },
  async write(name, base64) {
    const file = await fileAt('document', name)
    await file.write(base64, { encoding: 'base64' })
    return file.uri
  },
  async copy(uri, name) {
    const { File } = await import('expo-file-system')
    // A copy that the end of the app cuts off must not pass for the whole file.
    const arriving = await fileAt('document', `${name}.part`)
    await new File(uri).copy(arriving, { overwrite: true })
    await arriving.move(await fileAt('document', name), { overwrite: true })
  },
  async release(name) {
    const file = await fileAt('document', name)
    if (!file.exists) return null
    const cached = await fileAt('cache', name)
    await file.move(cached, { overwrite: true })
    return cached.uri
  },
  async remove(name) {
    const file = await fileAt('document', name)
    if (file.exists) file.delete()
  },
  async clear(spared = []) {
    clearing.abort()
    clearing = new AbortController()
    const kept = spared.map(fileName)
    for (const place of ['document', 'cache'] as const) {
      const root = await rootOf(place)
      const entries = root.exists ? root.list() : []
      for (const entry of entries) if (!kept.includes(entry.name)) entry.delete()
    }
    const { Image } = await import('expo-image')
    await Promise.all([Image.clearDiskCache(), Image.clearMemoryCache()])
  },
  async part({ uri, type, name }) {
    const { File } = await import('expo-file-system')
    const { exists, size } = new File(uri)
    if (!exists) throw new UnsendableFile(`${name} is no longer on this phone`)
    failIfTooLarge(size)
    // What the phone's fetch reads of a part: its name, its type and, when it is sent, its bytes.
    const part = { uri, type, name, size, bytes: () => new File(uri).bytes() }
    return part as unknown as Blob
  },
}
