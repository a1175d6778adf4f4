import type { PutEffect } from 'redux-saga/effects'
import { cancelled, put } from 'typed-redux-saga'
import { type AddErrorAction, addError, commonActions, removeError } from '#/core/common/actions'
import {
  createRequest,
  type ParamsAndMeta,
  type RequestAction,
  type RequestMeta,
  request,
  setDefaultMeta,
} from '#/core/requests/request'
import type { Action, RequestType } from '#/core/requests/requestType'
import { type Outcome, Run } from '#/core/requests/runs'
import type { Task } from '#/core/requests/Task'

export type TaskBody<P> = (action: RequestAction<P>) => Task<unknown>
export type ErrorHandler<P> = (error: unknown, action: RequestAction<P>) => Task<unknown>

/**
 * A named task that runs when its request is dispatched. Its failures go through a chain of
 * handlers: one that completes ends the chain, one that throws passes on what it threw. What nobody
 * takes is stored under the request's type.
 */
export class SafeSaga<P = undefined, R = undefined> {
  static createRequest = createRequest

  readonly id: RequestType<P, R>
  readonly REQUEST: RequestType<P, R>
  readonly defaultMeta?: RequestMeta
  readonly errorHandlers: ErrorHandler<P>[] = []
  private readonly body: TaskBody<P>

  constructor(
    id: RequestType<P, R>,
    body: TaskBody<P>,
    defaultMeta?: RequestMeta,
    kind: 'safe' | 'async' = 'safe',
  ) {
    this.id = id
    this.REQUEST = id
    this.body = body
    this.defaultMeta = defaultMeta
    setDefaultMeta(id, kind, defaultMeta)
    this.errorHandlers.push((error, action) => this.fallbackHandler(error, action))
  }

  request(...args: ParamsAndMeta<P>): RequestAction<P> {
    return request<P>(this.id, ...args)
  }

  error(error: unknown, global = true): AddErrorAction {
    return addError({ id: this.id, global, error })
  }

  /** Adds a handler that runs after those already added and before the last resort. */
  catch(handler: ErrorHandler<P>) {
    this.errorHandlers.splice(-1, 0, handler)
    return this
  }

  /** What the task lists register under `REQUEST`. */
  readonly saga = (action: RequestAction<P>): Task => this.observe(action)

  protected *run(action: RequestAction<P>): Task {
    if (action.meta?.persistErrors === false) yield* put(removeError(this.id))
    try {
      yield* this.body(action)
    } catch (error) {
      yield* this.handle(error, action)
    }
  }

  /** The outcome that an action means for this request, if any. */
  protected outcomeOf(action: Action): Outcome | undefined {
    if (action.type === commonActions.ADD_ERROR && 'id' in action && action.id === this.id)
      return { error: action as AddErrorAction }
    return undefined
  }

  private *handle(failure: unknown, action: RequestAction<P>): Task {
    let error = failure
    for (const handler of this.errorHandlers) {
      try {
        yield* handler(error, action)
        return
      } catch (next) {
        error = next
      }
    }
  }

  private *fallbackHandler(error: unknown, action: RequestAction<P>): Task {
    yield* put(this.error(error, action.meta ? action.meta.globalErrors === true : true))
  }

  /**
   * Runs the task and tells those who wait for this run what became of it. The steps of the task
   * are passed on one by one, since only here it is known which run reported an outcome.
   */
  private *observe(action: RequestAction<P>): Task {
    const run = Run.start(this.id, action.run)
    const steps = this.run(action)
    let replaced = true
    try {
      let step = steps.next()
      while (!step.done) {
        const effect = step.value
        let answer: unknown
        try {
          answer = yield effect
        } catch (error) {
          step = steps.throw(error)
          continue
        }
        const outcome = isPut(effect) && this.outcomeOf(effect.payload.action)
        if (outcome) run.settle(outcome)
        step = steps.next(answer)
      }
      replaced = false
    } finally {
      if (replaced && (yield* cancelled())) {
        for (let step = steps.return(); !step.done; step = steps.next()) yield step.value
        run.replace()
      } else {
        run.settle({ ended: true })
      }
    }
  }
}

function isPut(effect: unknown): effect is PutEffect {
  return (effect as { type?: string } | undefined)?.type === 'PUT'
}
