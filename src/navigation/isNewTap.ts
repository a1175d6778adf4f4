import { keyValueStore } from '#/platform/keyValueStore'

const FIRST_TAPPED = 'firstTapped'

let last: string | undefined

/**
 * Whether this tap on a notification has not been handled yet. Phones report the one that launches the
 * app twice, and Android again when it restores the app after ending its process.
 */
export async function isNewTap(id: string) {
  if (id === last) return false
  const isFirst = last === undefined
  last = id
  if (!isFirst) return true
  if ((await keyValueStore.get(FIRST_TAPPED).catch(() => null)) === id) return false
  keyValueStore.set(FIRST_TAPPED, id).catch(() => undefined)
  return true
}
