import type { Store } from 'redux'
import { type MulticastChannel, runSaga, type Saga, stdChannel } from 'redux-saga'
import type { Action } from '#/core/requests/requestType'
import type { ActionStream } from '#/core/store/ActionStream'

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

/** Runs the tasks of one store. */
export function createTaskRunner(store: Store, flush?: Flush) {
  const channel = stdChannel<Action>()
  const context: { [TASK_IO]?: TaskIO; [FLUSH]?: Flush } = { [FLUSH]: flush }
  const io: TaskIO = { channel, context, dispatch: store.dispatch, getState: store.getState }
  context[TASK_IO] = io
  return {
    run: <S extends Saga>(saga: S, ...args: Parameters<S>) => runSaga(io, saga, ...args),
    /** Lets the tasks that run by now hear of all actions, first of those so far. */
    listenTo: (actions: ActionStream) => actions.listen((action) => channel.put(action)),
  }
}
