import { applyMiddleware, legacy_createStore } from 'redux'
import { createRootReducer, type Slices } from '#/core/store/rootReducer'
import { createTaskRunner } from '#/core/store/taskRunner'

/** A store over the given slices, and what runs tasks in it. */
export function createStore(slices: Partial<Slices>, personal?: readonly string[]) {
  const { middleware, ...tasks } = createTaskRunner()
  const reducer = createRootReducer(slices, personal)
  return { store: legacy_createStore(reducer, applyMiddleware(middleware)), tasks }
}
