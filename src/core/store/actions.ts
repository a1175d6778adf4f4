import { actionType, requestType } from '#/core/requests/requestType'

export const storeActions = {
  /**
   * Resets every slice to its initial state, in memory and on the device. `keepsQueue` spares the
   * offline queue, whose requests are sent when their user signs in again.
   */
  RESET_STORE: requestType<{ keepsQueue?: boolean } | undefined>('RESET_STORE'),
  /** Restores the stored slices; dispatched once at the start, also when there are none. */
  REHYDRATE: actionType<{ slices: Readonly<Record<string, unknown>> }>('persist/REHYDRATE'),
}
