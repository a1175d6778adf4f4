import type { Store } from 'redux'
import { type MulticastChannel, runSaga, type Saga, stdChannel } from 'redux-saga'
import type { Action } from '#/core/requests/requestType'
import type { ActionStream } from '#/core/store/createStore'

/** The options with which `runSaga` connects a saga to the store. */
export interface TaskIO {
  channel: MulticastChannel<Action>
  dispatch(action: Action): unknown
  getState(): unknown
  context: object
}

/** Writes all changes of the store to the device at once. */
export type Flush = () => Promise<void>

/** Names of the saga context, for `getContext`. */
export const TASK_IO = 'io'
export const FLUSH = 'flush'
/** Set while a request of the offline queue runs: its writes carry this key, the same with each try. */
export const IDEMPOTENCY_KEY = 'idempotencyKey'

/** Runs the sagas of a store, which is created before the sagas are loaded. */
export function createTaskRunner(store: Store, flush?: Flush) {
  const channel = stdChannel<Action>()
  const context: { [TASK_IO]?: TaskIO; [FLUSH]?: Flush } = { [FLUSH]: flush }
  const io: TaskIO = { channel, context, dispatch: store.dispatch, getState: store.getState }
  context[TASK_IO] = io
  return {
    run: <S extends Saga>(saga: S, ...args: Parameters<S>) => runSaga(io, saga, ...args),
    /** Passes all actions to the running sagas, first the ones buffered until now. */
    listenTo: (actions: ActionStream) => actions.listen((action) => channel.put(action)),
  }
}
