import { select } from 'typed-redux-saga'
import { authUserIdSelector } from '#/core/auth/selectors'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/** The id of the signed-in user. */
export function* ownId(): SagaGenerator<string> {
  const id = yield* select(authUserIdSelector)
  if (!id) throw new Error('Nobody is signed in')
  return id
}

/** Whether this user is still signed in: a response can arrive after a sign-out. Guests have no id. */
export function* isCurrentUser(id: string | undefined): SagaGenerator<boolean> {
  return id === (yield* select(authUserIdSelector))
}
