import { keyValueStore } from '#/platform/keyValueStore'

const FIRST_TAPPED = 'firstTapped'

let last: string | undefined

/**
 * Whether this notification has not led anywhere yet. Of the one that starts the app the phone tells
 * twice, and Android once more whenever it has ended the app and the user comes back to it.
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
