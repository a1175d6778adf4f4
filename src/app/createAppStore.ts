import { rootSaga } from '#/app/rootSaga'
import { persisted, slices } from '#/app/slices'
import { createStore } from '#/core/store/createStore'
import { Persistence, type Stores } from '#/core/store/Persistence'

/** The one store of the app, with everything that runs in it. */
export function createAppStore(stores: Stores) {
  const { store, tasks } = createStore(slices)
  // The start-up task has to wait for the restore before there can be one.
  tasks.run(rootSaga)
  const persistence = new Persistence(store, persisted, stores)
  tasks.flushWith(persistence.flush)
  return { store, persistence }
}
