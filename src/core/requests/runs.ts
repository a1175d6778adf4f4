import type { AddErrorAction } from '#/core/common/actions'
import type { Action } from '#/core/requests/requestType'

/**
 * How a run of a request ended. `ended` means that it came to its end, or was never taken up,
 * without reporting anything.
 */
export type Outcome<R = unknown> =
  | { success: Action<{ payload: R }>; error?: never; queuedOffline?: never; ended?: never }
  | { error: AddErrorAction; success?: never; queuedOffline?: never; ended?: never }
  | { queuedOffline: Action; success?: never; error?: never; ended?: never }
  | { ended: true; success?: never; error?: never; queuedOffline?: never }

type Waiter = (outcome: Outcome) => void

/** Those whose run was replaced, by type of request, until the newer run begins. */
const orphanedWaiters = new Map<string, Waiter[]>()

/**
 * One run of a request. Who sends it along with the request learns of that run's own outcome,
 * however many others of its type are under way.
 */
export class Run {
  /** Whether a newer request of its type ended this run early. */
  replaced = false
  private taken = false
  private outcome: Outcome | undefined
  private waiters: Waiter[] = []

  /** A task has taken the request up. A repeated request begins its run again. */
  begin(type: string) {
    this.taken = true
    this.replaced = false
    this.waiters.push(...(orphanedWaiters.get(type) ?? []))
    orphanedWaiters.delete(type)
  }

  /** Only the first outcome counts. */
  settle(outcome: Outcome) {
    if (this.outcome) return
    this.outcome = outcome
    for (const waiter of this.waiters.splice(0)) waiter(outcome)
  }

  /** The run was cancelled: the newer one of its type, about to begin, answers those who wait. */
  replace(type: string) {
    this.replaced = true
    const waiters = this.waiters.splice(0)
    if (!waiters.length) return
    orphanedWaiters.set(type, [...(orphanedWaiters.get(type) ?? []), ...waiters])
    queueMicrotask(() => {
      const left = orphanedWaiters.get(type) ?? []
      orphanedWaiters.delete(type)
      for (const waiter of left) waiter({ ended: true })
    })
  }

  /** Calls back once, at once when the outcome is known. */
  wait(waiter: Waiter) {
    const outcome = this.outcome ?? (this.taken ? undefined : { ended: true as const })
    if (outcome) waiter(outcome)
    else this.waiters.push(waiter)
  }
}
