import { call } from 'typed-redux-saga'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/**
 * Runs sagas one after another, in the order in which they come, so that none reads a record that the
 * one before is still writing. Register their requests with `everyRequest`: `takeLatest` would cancel
 * those that wait.
 */
export function createMutex() {
  let last: Promise<unknown> = Promise.resolve()
  return function* <T>(work: () => SagaGenerator<T>): SagaGenerator<T> {
    const before = last
    let release: () => void = () => undefined
    const released = new Promise<void>((resolve) => {
      release = resolve
    })
    // One that is cancelled while it waits must not let the next one in early.
    last = before.then(() => released)
    try {
      // It would write in the name of the next user.
      yield* failIfUserChanged(call(() => before))
      return yield* work()
    } finally {
      release()
    }
  }
}
