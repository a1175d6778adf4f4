import { select } from 'typed-redux-saga'
import type { Task } from '#/core/requests/Task'
import type { RootState } from '#/core/store/state'

/** Reads again when what is held has changed meanwhile: the answer may be older than a save. */
export function* upToDate<T>(held: (state: RootState) => unknown, read: () => Task<T>): Task<T> {
  while (true) {
    const before = yield* select(held)
    const answer = yield* read()
    if (before === (yield* select(held))) return answer
  }
}
