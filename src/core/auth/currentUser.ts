import { select } from 'typed-redux-saga'
import { selectSessionUserId } from '#/core/auth/selectors'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/** The id of the signed-in user, also while the access token is renewed. */
export function* ownId(): SagaGenerator<string> {
  const id = yield* select(selectSessionUserId)
  if (!id) throw new Error('Nobody is signed in')
  return id
}

/** Whether this user is still signed in: a response can arrive after a sign-out. The id of guests is null. */
export function* isCurrentUser(id: string | null): SagaGenerator<boolean> {
  return id === (yield* select(selectSessionUserId))
}
