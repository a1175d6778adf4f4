import { select } from 'typed-redux-saga'
import { selectSessionUserId } from '#/core/auth/selectors'
import { config } from '#/core/config/config'
import { HttpFailure } from '#/core/http/HttpFailure'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { User } from '#/profile/records'
import { loggedInUserSelector } from '#/profile/selectors'

/**
 * The record of the signed-in user, or null for a guest. While it loads after a new sign-in, this fails like a
 * request without a response, so that the offline queue repeats the write later.
 */
export function* ownRecord(): SagaGenerator<User | null> {
  const user = yield* select(loggedInUserSelector)
  if (!user && (yield* select(selectSessionUserId))) throw new HttpFailure(config.urls.apiUrl)
  return user
}
