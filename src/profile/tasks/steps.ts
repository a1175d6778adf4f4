import type { Outcome } from '#/core/requests/runs'
import type { Task } from '#/core/requests/Task'

/** A run without which the task can't go on: one that ends without a word has failed, too. */
export function* succeed(run: Task<Outcome>): Task {
  const { success } = yield* run
  if (!success) throw new Error('A part of the task was not carried out')
}
