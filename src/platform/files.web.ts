import { readStore, writeStore } from '#/platform/browserDatabase'
import { fileAddress } from '#/platform/browserFile'
import type { Files } from '#/platform/files'

/** The addresses given out, which last as long as the page. */
const addresses = new Map<string, string>()

const keyOf = (name: string, folder?: string) => (folder ? `${folder}/${name}` : name)

const address = (key: string, name: string, blob: Blob) => {
  const uri = fileAddress(blob, name)
  addresses.set(key, uri)
  return uri
}

const keep = async (key: string, name: string, blob: Blob) => {
  await writeStore('files', (store) => store.put(blob, key))
  return address(key, name, blob)
}

export const files: Files = {
  async find(name, folder) {
    const key = keyOf(name, folder)
    const given = addresses.get(key)
    if (given) return given
    const blob: Blob | undefined = await readStore('files', (store) => store.get(key))
    return blob ? address(key, name, blob) : null
  },
  async download(url, name, folder) {
    const response = await fetch(url)
    if (!response.ok) throw new Error(`The download of ${name} was answered ${response.status}`)
    return keep(keyOf(name, folder), name, await response.blob())
  },
  async write(name, base64) {
    const bytes = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0))
    return keep(name, name, new Blob([bytes]))
  },
  async remove(name) {
    addresses.delete(name)
    await writeStore('files', (store) => store.delete(name))
  },
  async part({ uri, type, name }) {
    const blob = await (await fetch(uri)).blob()
    return new File([blob], name, { type })
  },
}
