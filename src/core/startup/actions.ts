import { requestType } from '#/core/requests/requestType'

export const startupActions = {
  RUN_STARTUP_SAGA: requestType<{ waitForHydrate: boolean } | undefined>('RUN_STARTUP_SAGA'),
}
