import { readStore, writeStore } from '#/platform/browserDatabase'
import type { SecureStore } from '#/platform/secureStore'

interface Secret {
  nonce: Uint8Array<ArrayBuffer>
  text: ArrayBuffer
}

const cipher = (key: string, nonce: BufferSource): AesGcmParams => ({
  name: 'AES-GCM',
  iv: nonce,
  // Ties a secret to its key, so that none can be put in another's place.
  additionalData: new TextEncoder().encode(key),
})

/** The encryption key of this browser. It is not extractable: scripts can use it, but not read it. */
const loadKey = async (): Promise<CryptoKey> => {
  const find = (): Promise<CryptoKey | undefined> =>
    readStore('keys', (store) => store.get('secrets'))
  const kept = await find()
  if (kept) return kept
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ])
  // Another tab may have been faster: the first key stays, and both use it.
  await writeStore('keys', (store) => store.add(made, 'secrets')).catch(() => undefined)
  return (await find()) ?? made
}

let loading: Promise<CryptoKey> | undefined

const secretKey = () => {
  loading ??= loadKey().catch((error: unknown) => {
    loading = undefined
    throw error
  })
  return loading
}

const browserStore: SecureStore = {
  async get(key) {
    const secret: Secret | undefined = await readStore('secrets', (store) => store.get(key))
    if (!secret) return null
    const text = await crypto.subtle.decrypt(
      cipher(key, secret.nonce),
      await secretKey(),
      secret.text,
    )
    return new TextDecoder().decode(text)
  },
  async set(key, value) {
    const nonce = crypto.getRandomValues(new Uint8Array(12))
    const text = await crypto.subtle.encrypt(
      cipher(key, nonce),
      await secretKey(),
      new TextEncoder().encode(value),
    )
    const secret: Secret = { nonce, text }
    await writeStore('secrets', (store) => store.put(secret, key))
  },
  remove: (key) => writeStore('secrets', (store) => store.delete(key)),
}

const held = new Map<string, string>()

const memoryStore: SecureStore = {
  get: async (key) => held.get(key) ?? null,
  set: async (key, value) => void held.set(key, value),
  remove: async (key) => void held.delete(key),
}

// Browsers encrypt only for pages that came safely, from this machine or over https. Elsewhere,
// such as on a phone that opens a development server, secrets last as long as the page.
export const secureStore: SecureStore = window.isSecureContext ? browserStore : memoryStore
