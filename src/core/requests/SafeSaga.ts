import { runSaga } from 'redux-saga'
import { type CpsCallback, cps } from 'redux-saga/effects'
import { call, getContext, put } from 'typed-redux-saga'
import {
  type AddErrorAction,
  addError,
  commonActions,
  NOTIFICATION_TYPES,
  type notificationAction,
  removeError,
  removeNotification,
} from '#/core/common/actions'
import { createSeenFailuresSelector, selectIsOnline } from '#/core/common/selectors'
import { connection } from '#/core/http/HttpRequests'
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
import type { RootState } from '#/core/store/state'
import { TASK_IO, type TaskIO } from '#/core/store/taskRunner'

export type TaskBody<P> = (action: RequestAction<P>) => SagaGenerator<unknown>
type ErrorHandler<P> = (error: unknown, action: RequestAction<P>) => SagaGenerator<unknown>

/**
 * A saga that runs when its request is dispatched. An error goes through a chain of handlers: one that
 * returns ends the chain, one that throws passes its error on to the next. The last one stores the
 * error under the request's type.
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

  /** Adds an error handler, after those added before and ahead of the fallback handler. */
  catch(handler: ErrorHandler<P>) {
    this.errorHandlers.splice(-1, 0, handler)
    return this
  }

  /** Adds a handler that reports every error as this text: in a toast, unless `global` is false. */
  catchWith(text: string, global?: boolean) {
    const failure = this.error(text, global)
    return this.catch(function* (): SagaGenerator {
      yield* put(failure)
    })
  }

  /** Register this for actions of the type `REQUEST`. */
  readonly saga = (action: RequestAction<P>): SagaGenerator => this.execute(action)

  protected *run(action: RequestAction<P>): SagaGenerator {
    if (action.meta?.persistErrors === false) yield* put(removeError(this.id))
    try {
      // `yield*` would return before forked tasks end, and their errors would bypass the handlers.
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
   * Runs the saga as a task of its own and settles `action.run` with the outcome. Success and error
   * actions don't name their run: only the task's own `dispatch` tells those of parallel runs apart.
   */
  private *execute(started: RequestAction<P>): SagaGenerator {
    // An action that runs the saga without being its request has no flags: it shows no loading view.
    const meta = started.meta && { ...this.baseMeta, ...this.defaultMeta, ...started.meta }
    const action = { ...started, meta }
    const run = action.run ?? new Run()
    run.begin(this.id)
    const io = yield* getContext<TaskIO>(TASK_IO)
    const state = () => io.getState() as RootState
    const seenFailures = createSeenFailuresSelector(this.id)(state())
    const dispatch = (next: Action) => {
      const isQuiet = meta?.quietOffline && (connection.isLost || !selectIsOnline(state()))
      const answer = io.dispatch(isQuiet ? withoutToast(next) : withCause(next, this.id))
      const outcome = outcomeOf(this.id, next)
      if (outcome) run.settle(outcome)
      if (outcome && !outcome.error)
        for (const toast of seenFailures) io.dispatch(removeNotification(toast))
      return answer
    }
    // Cancels through the effect: a `finally` that yields would let the calling saga go on.
    yield cps((done: CpsCallback<void>) => {
      const task = runSaga(
        // Errors of spawned tasks reach no handler.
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
        // A write can't be taken back once it is sent, and its response still counts.
        if (action.meta?.retryOnFail) return
        task.cancel()
        run.replace(this.id)
      }
    })
  }
}

const report = (error: unknown) => reporter.captureException(error)

/** Stores an error without showing it. */
const withoutToast = (action: Action): Action =>
  action.type === commonActions.ADD_ERROR ? ({ ...action, global: false } as Action) : action

/** Marks a toast with which a task reports its failure by itself, like those of errors. */
function withCause(action: Action, failureOf: string): Action {
  if (action.type !== commonActions.ADD_NOTIFICATION) return action
  const { notification } = action as ReturnType<typeof notificationAction>
  if (notification.type !== NOTIFICATION_TYPES.NEGATIVE) return action
  return { ...action, notification: { ...notification, failureOf } } as Action
}

/** The outcome that an action dispatched by a request's own task reports, if any. */
function outcomeOf(type: string, action: Action): Outcome | undefined {
  if (action.type === successType(type)) return { success: action as Action<{ payload: unknown }> }
  if (!('id' in action) || action.id !== type) return undefined
  if (action.type === commonActions.ADD_ERROR) return { error: action as AddErrorAction }
  const { ADD_TO_QUEUE, STILL_QUEUED } = queueActions
  if (action.type === ADD_TO_QUEUE || action.type === STILL_QUEUED) return { queuedOffline: action }
  return undefined
}
