import { createPromiseQueue } from '#/platform/promiseQueue'
import type { SecureStore } from '#/platform/secureStore'

/** The system's store refuses or cuts longer values on some phones. */
const longestValue = 2048

const keyText = (key: string) =>
  key.replace(/[^\w-]/g, (letter) => `.${letter.charCodeAt(0).toString(16).padStart(4, '0')}`)

/** Cuts a text into pieces that fit, never within one character. */
const cut = (value: string) => {
  // A unit of text outside plain ASCII takes up to three bytes.
  const length = /^[\0-\x7f]*$/.test(value) ? longestValue : Math.floor(longestValue / 3)
  const pieces: string[] = []
  for (let start = 0; start < value.length; ) {
    let end = start + length
    if (/[\ud800-\udbff]/.test(value.charAt(end - 1))) end -= 1
    pieces.push(value.slice(start, end))
    start = end
  }
  return pieces
}

/**
 * Lets a store for short texts with plain keys hold texts of any length under any key. The entry
 * of a short text is "=" and the text. A longer one is kept in pieces, and its entry, written
 * last, names them: whatever stops a write in the middle, the former text is still whole.
 */
export const splitStore = (store: SecureStore): SecureStore => {
  const pieceKeys = (key: string, entry: string | null) => {
    if (!entry || entry.startsWith('=')) return []
    const [set, count] = entry.split(' ')
    return Array.from({ length: Number(count) }, (_, index) => `${keyText(key)}.-${set}-${index}`)
  }

  const removeAll = async (keys: string[]) => {
    for (const key of keys) await store.remove(key)
  }

  // One call at a time, so that two writes of a key can't mix their pieces.
  const enqueue = createPromiseQueue()

  return {
    get: (key) =>
      enqueue(async () => {
        const entry = await store.get(keyText(key))
        if (entry === null) return null
        if (entry.startsWith('=')) return entry.slice(1)
        const pieces = await Promise.all(pieceKeys(key, entry).map(store.get))
        return pieces.includes(null) ? null : pieces.join('').slice(1)
      }),
    set: (key, value) =>
      enqueue(async () => {
        const former = await store.get(keyText(key))
        const pieces = cut(`=${value}`)
        const set = former?.startsWith('a') ? 'b' : 'a'
        const entry = pieces.length > 1 ? `${set} ${pieces.length}` : `=${value}`
        for (const [index, pieceKey] of pieceKeys(key, entry).entries()) {
          await store.set(pieceKey, pieces[index] ?? '')
        }
        await store.set(keyText(key), entry)
        await removeAll(pieceKeys(key, former))
      }),
    remove: (key) =>
      enqueue(async () => {
        const former = await store.get(keyText(key))
        await store.remove(keyText(key))
        await removeAll(pieceKeys(key, former))
      }),
  }
}
