import { Map } from 'immutable'
import { navigationActions } from '#/core/navigation/requests'
import { actionType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'

/** UI state of the present screen, such as open panels, by key. Cleared on every navigation. */
type TransientState = Map<string, unknown>

declare module '#/core/store/state' {
  interface RootState {
    transient: TransientState
  }
}

export const transientActions = {
  UPDATE: actionType<{ key: string; value: unknown }>('TRANSIENT_UPDATE'),
  REMOVE: actionType<{ key: string }>('TRANSIENT_REMOVE'),
  RESET: actionType('TRANSIENT_RESET'),
}

export const transient = slice<TransientState>(Map(), (on) => {
  const reset = (state: TransientState) => state.clear()
  on.action(transientActions.UPDATE, (state, { key, value }) => state.set(key, value))
  on.action(transientActions.REMOVE, (state, { key }) => state.delete(key))
  on.action(transientActions.RESET, reset)
  on.action(actionType(navigationActions.AFTER_NAVIGATE), reset)
  on(navigationActions.NAVIGATE, reset)
  on(navigationActions.RESET_AND_NAVIGATE, reset)
  on(navigationActions.GO_BACK, reset)
})
