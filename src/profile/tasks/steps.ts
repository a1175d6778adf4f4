import type { Outcome } from '#/core/requests/runs'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/** A run without which the task can't go on: one that ends without a word has failed, too. */
export function* succeed(run: SagaGenerator<Outcome>): SagaGenerator {
  const { success } = yield* run
  if (!success) throw new Error('A part of the task was not carried out')
}
