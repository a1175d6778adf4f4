import { applyMiddleware, legacy_createStore } from 'redux'
import { ActionStream } from '#/core/store/ActionStream'
import { createRootReducer, type Slices } from '#/core/store/rootReducer'

/** A store over the given slices, and its actions for the tasks that run in it. */
export function createStore(slices: Partial<Slices>) {
  const actions = new ActionStream()
  const store = legacy_createStore(createRootReducer(slices), applyMiddleware(actions.middleware))
  return { store, actions }
}
