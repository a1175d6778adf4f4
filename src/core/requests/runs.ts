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

/**
 * One run of a request task. Whoever waits for a run learns of that run's own outcome, however many
 * others of its type are under way.
 */
export class Run {
  private static last = 0
  private static readonly awaited = new Map<number, Run>()
  private static readonly orphans = new Map<string, Waiter[]>()

  readonly id = ++Run.last
  private readonly type: string
  private taken = false
  private outcome: Outcome | undefined
  private waiters: Waiter[] = []

  private constructor(type: string) {
    this.type = type
  }

  /**
   * The run of a request that somebody is about to dispatch and wait for. A repeat is given the run
   * that it repeats, so that those who wait for that one get its outcome.
   */
  static await(type: string, id?: number) {
    const known = id !== undefined && Run.awaited.get(id)
    if (known) return known
    const run = new Run(type)
    Run.awaited.set(run.id, run)
    return run
  }

  /** The run of a request that a task has taken up. */
  static start(type: string, id?: number) {
    const run = (id !== undefined && Run.awaited.get(id)) || new Run(type)
    run.taken = true
    run.waiters.push(...(Run.orphans.get(type) ?? []))
    Run.orphans.delete(type)
    return run
  }

  /** Calls back once, at once when the outcome is known; returns how to stop waiting. */
  wait(waiter: Waiter) {
    const outcome = this.outcome ?? (this.taken ? undefined : { ended: true as const })
    if (outcome) {
      Run.awaited.delete(this.id)
      waiter(outcome)
      return () => {}
    }
    this.waiters.push(waiter)
    return () => {
      this.waiters = this.waiters.filter((one) => one !== waiter)
    }
  }

  /** Only the first outcome counts. */
  settle(outcome: Outcome) {
    if (this.outcome) return
    this.outcome = outcome
    Run.awaited.delete(this.id)
    for (const waiter of this.waiters.splice(0)) waiter(outcome)
  }

  /** The run was cancelled: a newer one of its type, about to start, answers those who wait. */
  replace() {
    Run.awaited.delete(this.id)
    const waiters = this.waiters.splice(0)
    if (this.outcome || !waiters.length) return
    Run.orphans.set(this.type, [...(Run.orphans.get(this.type) ?? []), ...waiters])
    queueMicrotask(() => {
      const left = Run.orphans.get(this.type) ?? []
      Run.orphans.delete(this.type)
      for (const waiter of left) waiter({ ended: true })
    })
  }
}
