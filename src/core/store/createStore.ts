import { applyMiddleware, legacy_createStore } from 'redux'
import { createRootReducer, type Slices } from '#/core/store/rootReducer'
import { createTaskRunner } from '#/core/store/taskRunner'

/** A store over the given slices, and what runs tasks in it. */
export function createStore(slices: Partial<Slices>) {
  const { middleware, ...tasks } = createTaskRunner()
  const store = legacy_createStore(createRootReducer(slices), applyMiddleware(middleware))
  return { store, tasks }
}
