import { select } from 'typed-redux-saga'
import { authUserIdSelector } from '#/core/auth/selectors'
import { NOTIFICATION_TYPES, notificationAction } from '#/core/common/actions'
import type { Outcome } from '#/core/requests/runs'
import type { Task } from '#/core/requests/Task'
import type { RootState } from '#/core/store/state'

/** The id of whoever is signed in. */
export function* ownId(): Task<string> {
  const id = yield* select(authUserIdSelector)
  if (!id) throw new Error('Nobody is signed in')
  return id
}

/** Whether this is who uses the app now: answers can come after a sign-out. Guests have no id. */
export function* isCurrentUser(id: string | undefined): Task<boolean> {
  return id === (yield* select(authUserIdSelector))
}

/** Reads again when what is held has changed meanwhile: the answer may be older than a save. */
export function* upToDate<T>(held: (state: RootState) => unknown, read: () => Task<T>): Task<T> {
  while (true) {
    const before = yield* select(held)
    const answer = yield* read()
    if (before === (yield* select(held))) return answer
  }
}

/** A run without which the task can't go on: one that ends without a word has failed, too. */
export function* succeed(run: Task<Outcome>): Task {
  const { success } = yield* run
  if (!success) throw new Error('A part of the task was not carried out')
}

export const toast = (title: string, description: string, id?: string) =>
  notificationAction({ type: NOTIFICATION_TYPES.POSITIVE, title, description, id })
