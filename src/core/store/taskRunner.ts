import type { Middleware } from 'redux'
import createSagaMiddleware, { type MulticastChannel, type Saga, stdChannel } from 'redux-saga'
import type { Action } from '#/core/requests/requestType'

/** What a task needs to run on its own beside the others of the same store. */
export interface TaskIO {
  channel: MulticastChannel<Action>
  dispatch(action: Action): unknown
  getState(): unknown
  /** Where a task that runs on its own finds these things, too. */
  context: object
}

/** Writes to the device at once what has changed in the store. */
export type Flush = () => Promise<void>

/** The names under which every task finds these things of its store. */
export const TASK_IO = 'io'
export const FLUSH = 'flush'

interface Context {
  [TASK_IO]?: TaskIO
  [FLUSH]?: Flush
}

/** Runs the tasks of one store. */
export function createTaskRunner() {
  const channel = stdChannel<Action>()
  const context: Context = {}
  const sagas = createSagaMiddleware({ channel, context })
  const middleware: Middleware = (api) => {
    context[TASK_IO] = { channel, context, dispatch: api.dispatch, getState: api.getState }
    return sagas(api)
  }
  return {
    middleware,
    run: <S extends Saga>(saga: S, ...args: Parameters<S>) => sagas.run(saga, ...args),
    flushWith(flush: Flush) {
      context[FLUSH] = flush
    },
  }
}
