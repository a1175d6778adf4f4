import { applyMiddleware, legacy_createStore } from 'redux'
import { ActionStream } from '#/core/store/ActionStream'
import { createRootReducer, type Slices } from '#/core/store/rootReducer'

/** Creates a store, and the stream that passes its actions to the sagas. */
export function createStore(slices: Partial<Slices>) {
  const actions = new ActionStream()
  const store = legacy_createStore(createRootReducer(slices), applyMiddleware(actions.middleware))
  return { store, actions }
}
