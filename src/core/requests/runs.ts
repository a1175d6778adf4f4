import type { AddErrorAction } from '#/core/common/actions'
import type { Action } from '#/core/requests/requestType'

/**
 * How a run of a request ended. `ended` means without a success or an error: the saga dispatched
 * neither, or no saga handles the request.
 */
export type Outcome<R = unknown> =
  | { success: Action<{ payload: R }>; error?: never; queuedOffline?: never; ended?: never }
  | { error: AddErrorAction; success?: never; queuedOffline?: never; ended?: never }
  | { queuedOffline: Action; success?: never; error?: never; ended?: never }
  | { ended: true; success?: never; error?: never; queuedOffline?: never }

type Waiter = (outcome: Outcome) => void

/** Waiters of cancelled runs, by request type, until the run that replaced theirs begins. */
const orphanedWaiters = new Map<string, Waiter[]>()

/**
 * One run of a request. Sent along with the request action, it resolves with the outcome of that run,
 * not of a parallel one of the same type.
 */
export class Run {
  /** Whether a newer request of its type cancelled this run. */
  replaced = false
  private hasBegun = false
  private outcome: Outcome | undefined
  private waiters: Waiter[] = []

  /** Called when a saga starts the request, again when it is repeated after a 401. */
  begin(type: string) {
    this.hasBegun = true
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

  /** The run was cancelled by a newer one, about to begin, whose outcome its waiters get. */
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

  /**
   * Calls back once: immediately when the run has already settled, or has not begun although its action
   * was dispatched from a saga, which means that no saga handles it.
   */
  wait(waiter: Waiter) {
    if (this.hasBegun || this.outcome) this.onSettled(waiter)
    else waiter({ ended: true })
  }

  /** The same for senders outside of sagas, whose actions are buffered until the sagas have started. */
  onSettled(waiter: Waiter) {
    if (this.outcome) waiter(this.outcome)
    else this.waiters.push(waiter)
  }
}
