import { persisted, slices } from '#/app/slices'
import { startupActions } from '#/core/startup/actions'
import { createStore } from '#/core/store/createStore'
import { Persistence } from '#/core/store/Persistence'
import type { Stores } from '#/core/store/storedSlice'

/** Creates the app's store and its persistence. */
export function createAppStore(stores: Stores) {
  const { store, actions } = createStore(slices)
  // The start-up saga waits for the restore, so its request must be dispatched before that.
  store.dispatch({ type: startupActions.RUN_STARTUP_SAGA, params: { waitForHydrate: true } })
  const persistence = new Persistence(store, persisted, stores)
  return { store, actions, persistence }
}

export type AppStore = ReturnType<typeof createAppStore>
