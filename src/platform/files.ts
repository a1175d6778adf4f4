import { fileName } from '#/platform/fileName'

export interface FilePart {
  uri: string
  /** The media type, such as "image/png". */
  type: string
  name: string
}

/**
 * Files that the app keeps in its cache, each under a name of its own, which ends the file's address.
 * A folder sets the files of one owner apart.
 */
export interface Files {
  /** The address of the file kept under this name, or null. */
  find(name: string, folder?: string): Promise<string | null>
  /** Fetches the file and gives its address here. A download that fails leaves nothing behind. */
  download(url: string, name: string, folder?: string): Promise<string>
  /** Keeps the bytes that a Base64 text stands for, and gives the file's address. */
  write(name: string, base64: string): Promise<string>
  remove(name: string): Promise<void>
  /** A picked or kept file as a part of a form that is sent: `form.append('file', part)`. */
  part(file: FilePart): Promise<Blob>
}

const place = async (name: string, folder?: string) => {
  const { Directory, File, Paths } = await import('expo-file-system')
  if (!folder) return new File(Paths.cache, fileName(name))
  const directory = new Directory(Paths.cache, fileName(folder))
  directory.create({ idempotent: true })
  return new File(directory, fileName(name))
}

let downloads = 0

export const files: Files = {
  async find(name, folder) {
    const file = await place(name, folder)
    return file.exists ? file.uri : null
  },
  async download(url, name, folder) {
    const { File } = await import('expo-file-system')
    downloads += 1
    const arriving = await place(`${Date.now()}-${downloads}.part`)
    const file = await place(name, folder)
    try {
      await File.downloadFileAsync(url, arriving)
      await arriving.move(file, { overwrite: true })
    } catch (error) {
      if (arriving.exists) arriving.delete()
      throw error
    }
    return file.uri
  },
  async write(name, base64) {
    const file = await place(name)
    await file.write(base64, { encoding: 'base64' })
    return file.uri
  },
  async remove(name) {
    const file = await place(name)
    if (file.exists) file.delete()
  },
  async part({ uri, type, name }) {
    const { File } = await import('expo-file-system')
    // What the phone's fetch reads of a part: its name, its type and, when it is sent, its bytes.
    const part = { uri, type, name, bytes: () => new File(uri).bytes() }
    return part as unknown as Blob
  },
}
