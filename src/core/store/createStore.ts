import { applyMiddleware, legacy_createStore, type Middleware } from 'redux'
import type { Action } from '#/core/requests/requestType'
import { createRootReducer, type Slices } from '#/core/store/rootReducer'

type Listener = (action: Action) => void

/** Passes every action to one listener; buffers them until it subscribes. */
export class ActionStream {
  private readonly buffer: Action[] = []
  private listener: Listener = (action) => void this.buffer.push(action)

  readonly middleware: Middleware = () => (next) => (action) => {
    const result = next(action)
    this.listener(action as Action)
    return result
  }

  listen(listener: Listener) {
    this.listener = listener
    for (const action of this.buffer.splice(0)) listener(action)
  }
}

/** Creates a store, and the stream that passes its actions to the sagas. */
export function createStore(slices: Partial<Slices>) {
  const actions = new ActionStream()
  const store = legacy_createStore(createRootReducer(slices), applyMiddleware(actions.middleware))
  return { store, actions }
}
