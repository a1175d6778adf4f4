import { select } from 'typed-redux-saga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { RootState } from '#/core/store/state'

/** Reads again when what is held has changed meanwhile: the answer may be older than a save. */
export function* refetchIfStale<T>(
  held: (state: RootState) => unknown,
  read: () => SagaGenerator<T>,
): SagaGenerator<T> {
  while (true) {
    const before = yield* select(held)
    const answer = yield* read()
    if (before === (yield* select(held))) return answer
  }
}
