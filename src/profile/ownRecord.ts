import { select } from 'typed-redux-saga'
import { selectSessionUserId } from '#/core/auth/selectors'
import { config } from '#/core/config/config'
import { HttpFailure } from '#/core/http/HttpFailure'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { User } from '#/profile/records'
import { loggedInUserSelector } from '#/profile/selectors'

/**
 * The record of the signed-in user, or null for a guest. After a new sign-in it may still load. Fails then as without
 * a response, so that the offline queue sends the request again later.
 */
export function* ownRecord(): SagaGenerator<User | null> {
  const user = yield* select(loggedInUserSelector)
  if (!user && (yield* select(selectSessionUserId))) throw new HttpFailure(config.urls.apiUrl)
  return user
}
