import { actionType, requestType } from '#/core/requests/requestType'

export const storeActions = {
  /** Returns every slice to its initial state, in memory and on the device. */
  RESET_STORE: requestType('RESET_STORE'),
  /** The stored slices are back, or known to be missing. */
  REHYDRATE: actionType<{ slices: Readonly<Record<string, unknown>> }>('persist/REHYDRATE'),
}
