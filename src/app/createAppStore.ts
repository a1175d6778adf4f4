import { persisted, slices } from '#/app/slices'
import { startupActions } from '#/core/startup/actions'
import { createStore } from '#/core/store/createStore'
import { Persistence } from '#/core/store/Persistence'
import type { Stores } from '#/core/store/storedSlice'

/** The one store of the app, with what the device keeps of it. */
export function createAppStore(stores: Stores) {
  const { store, actions } = createStore(slices)
  // The start-up task waits for the restore, and so has to hear of its own request first.
  store.dispatch({ type: startupActions.RUN_STARTUP_SAGA, params: { waitForHydrate: true } })
  const persistence = new Persistence(store, persisted, stores)
  return { store, actions, persistence }
}

export type AppStore = ReturnType<typeof createAppStore>
