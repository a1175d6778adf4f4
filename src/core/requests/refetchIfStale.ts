import { select } from 'typed-redux-saga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import type { RootState } from '#/core/store/state'

/**
 * Repeats a read when `held` changed in the store while it ran: the response may be older than a save
 * and would overwrite it.
 */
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
