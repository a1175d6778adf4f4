import { readStore, writeStore } from '#/platform/browserDatabase'
import { fileAddress } from '#/platform/browserFile'
import type { Files } from '#/platform/files'
import { RefusedDownload } from '#/platform/RefusedDownload'
import { failIfTooLarge, UnsendableFile } from '#/platform/UnsendableFile'

/** The addresses given out, which last as long as the page. */
const addresses = new Map<string, string>()

/** Counts how often the files were cleared: a download for the last user must not arrive later. */
let cleared = 0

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

const discard = async (keys: readonly string[]) => {
  for (const key of keys) {
    URL.revokeObjectURL(addresses.get(key) ?? '')
    addresses.delete(key)
  }
  await writeStore('files', (store) => {
    for (const key of keys) store.delete(key)
  })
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
    const before = cleared
    const response = await fetch(url)
    if (!response.ok) throw new RefusedDownload(`${name} was refused`)
    const blob = await response.blob()
    if (cleared !== before) throw new Error('The user has signed out')
    return keep(keyOf(name, folder), name, blob)
  },
  async write(name, base64) {
    const bytes = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0))
    return keep(name, name, new Blob([bytes]))
  },
  async copy(uri, name) {
    const response = await fetch(uri)
    await keep(name, name, await response.blob())
  },
  async release(name) {
    const uri = await files.find(name)
    // Its address holds it as long as the page lasts.
    await writeStore('files', (store) => store.delete(name))
    return uri
  },
  remove: (name) => discard([name]),
  async clear(spared = []) {
    cleared += 1
    const kept = (await readStore('files', (store) => store.getAllKeys())) ?? []
    const keys = new Set([...kept.map(String), ...addresses.keys()])
    await discard([...keys].filter((key) => !spared.includes(key)))
  },
  async part({ uri, type, name }) {
    // The addresses of picked files end with the page.
    const response = await fetch(uri).catch(() => {
      throw new UnsendableFile(`${name} is no longer on this phone`)
    })
    const blob = await response.blob()
    failIfTooLarge(blob.size)
    return new File([blob], name, { type })
  },
}
