import type { Outcome } from '#/core/requests/runs'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/** Throws unless the request succeeded, also when it ended without success or error. */
export function* requireSuccess(run: SagaGenerator<Outcome>): SagaGenerator {
  const { success } = yield* run
  if (!success) throw new Error('A part of the task was not carried out')
}
