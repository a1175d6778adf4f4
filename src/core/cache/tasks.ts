/*
 * Empties the device's cache on request and reports the outcome. The saga removes the entries
 * under fixed keys, then those of the chats, and only then shows the toast and ends the request; a
 * failure on the way ends it with an error instead.
 */
import { call, put } from 'typed-redux-saga'
import { CACHE_KEYS, CHAT_KEY, CHATROOM_USERS_KEY } from '#/core/cache/keys'
import { LocalCache } from '#/core/cache/LocalCache'
import { cacheActions } from '#/core/cache/requests'
import { successToast } from '#/core/common/actions'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/** Removes the device's copies of chats and of their members. */
export async function removeChatCache() {
  const prefixes = [CHAT_KEY, CHATROOM_USERS_KEY]
  // A chat's key contains its id, so these entries are found by prefix and not by a fixed list.
  const keys = await Promise.all(
    prefixes.map((startsWith) => LocalCache.getAllKeys({ startsWith })),
  )
  await LocalCache.removeMany(keys.flat())
}

export const clearCache = new AsyncSaga(cacheActions.CLEAR_CACHE, function* (): SagaGenerator {
  yield* call(LocalCache.removeMany, CACHE_KEYS)
  yield* call(removeChatCache)
  yield* put(successToast('Success', 'The cache has successfully been cleared'))
  yield* put(clearCache.success())
}).catch(function* () {
  yield* put(clearCache.error('Error clearing cache'))
})

export function* cacheSagas(): SagaGenerator {
  yield* latestRequest(clearCache)
}
