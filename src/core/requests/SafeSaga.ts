import { runSaga } from 'redux-saga'
import { type CpsCallback, cps } from 'redux-saga/effects'
import { call, getContext, put } from 'typed-redux-saga'
import { type AddErrorAction, addError, commonActions, removeError } from '#/core/common/actions'
import { queueActions } from '#/core/offline/actions'
import { reporter } from '#/core/reporting/reporter'
import {
  createRequest,
  type ParamsAndMeta,
  type RequestAction,
  type RequestMeta,
  request,
  safeDefaults,
} from '#/core/requests/request'
import { type Action, type RequestType, successType } from '#/core/requests/requestType'
import { type Outcome, Run } from '#/core/requests/runs'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { TASK_IO, type TaskIO } from '#/core/store/taskRunner'

export type TaskBody<P> = (action: RequestAction<P>) => SagaGenerator<unknown>
export type ErrorHandler<P> = (error: unknown, action: RequestAction<P>) => SagaGenerator<unknown>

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
  protected readonly baseMeta: RequestMeta = safeDefaults
  private readonly body: TaskBody<P>

  constructor(id: RequestType<P, R>, body: TaskBody<P>, defaultMeta?: RequestMeta) {
    this.id = id
    this.REQUEST = id
    this.body = body
    this.defaultMeta = defaultMeta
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
  readonly saga = (action: RequestAction<P>): SagaGenerator => this.tell(action)

  protected *run(action: RequestAction<P>): SagaGenerator {
    if (action.meta?.persistErrors === false) yield* put(removeError(this.id))
    try {
      // Called, not delegated to: so it ends, or fails, with everything that it forked.
      yield* call(this.body, action)
    } catch (error) {
      yield* this.handle(error, action)
    }
  }

  private *handle(failure: unknown, action: RequestAction<P>): SagaGenerator {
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

  private *fallbackHandler(error: unknown, action: RequestAction<P>): SagaGenerator {
    yield* put(this.error(error, action.meta ? action.meta.globalErrors === true : true))
  }

  /**
   * Runs the task and tells those who wait for this run what became of it. The task gets a
   * `dispatch` of its own: only there is it known which of several runs reports an outcome.
   */
  private *tell(started: RequestAction<P>): SagaGenerator {
    // An action that runs the saga without being its request has no flags: it shows no loading view.
    const meta = started.meta && { ...this.baseMeta, ...this.defaultMeta, ...started.meta }
    const action = { ...started, meta }
    const run = action.run ?? new Run()
    run.begin(this.id)
    const io = yield* getContext<TaskIO>(TASK_IO)
    const dispatch = (next: Action) => {
      const answer = io.dispatch(next)
      const outcome = outcomeOf(this.id, next)
      if (outcome) run.settle(outcome)
      return answer
    }
    // Cancelled from outside, not in a `finally`: whoever delegates to this task would go on.
    yield cps((done: CpsCallback<void>) => {
      const task = runSaga(
        // Nobody waits for a step that runs on its own.
        { ...io, dispatch, onError: report },
        function* (self: SafeSaga<P, R>) {
          try {
            yield* self.run(action)
          } catch (error) {
            report(error)
          }
          run.settle({ ended: true })
          done(null)
        },
        this,
      )
      done.cancel = () => {
        task.cancel()
        run.replace(this.id)
      }
    })
  }
}

const report = (error: unknown) => reporter.captureException(error)

/** What an action says about the request of that type whose task dispatched it. */
function outcomeOf(type: string, action: Action): Outcome | undefined {
  if (action.type === successType(type)) return { success: action as Action<{ payload: unknown }> }
  if (!('id' in action) || action.id !== type) return undefined
  if (action.type === commonActions.ADD_ERROR) return { error: action as AddErrorAction }
  const { ADD_TO_QUEUE, STILL_QUEUED } = queueActions
  if (action.type === ADD_TO_QUEUE || action.type === STILL_QUEUED) return { queuedOffline: action }
  return undefined
}
