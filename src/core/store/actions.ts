import { actionType, requestType } from '#/core/requests/requestType'

export const storeActions = {
  /** Resets every slice to its initial state, in memory and on the device. */
  RESET_STORE: requestType('RESET_STORE'),
  /** Restores the stored slices; dispatched once at the start, also when there are none. */
  REHYDRATE: actionType<{ slices: Readonly<Record<string, unknown>> }>('persist/REHYDRATE'),
}
