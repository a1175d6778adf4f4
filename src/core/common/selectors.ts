import { createSelector } from 'reselect'
import type { RootState } from '#/core/store/state'

export const selectCommon = (state: RootState) => state.common

export const selectIsLoading = (state: RootState) => !state.common.globalLoads.isEmpty()

export const selectIsOnline = (state: RootState) => state.common.online

/** The visible toasts: the ten oldest, newest first. */
export const selectNotifications = createSelector(
  (state: RootState) => state.common.notifications,
  (toasts) =>
    toasts
      .take(10)
      .reverse()
      .map((toast) => ({ ...toast, key: `${toast.id}-${toast.type}` }))
      .toArray(),
)

/** The toasts that show how a request has failed. */
export const createFailureToastsSelector = (type: string) => (state: RootState) =>
  state.common.notifications.filter(({ failureOf }) => failureOf === type)

export const createIsLoadingSelector = (type: string) => (state: RootState) =>
  state.common.loads.get(type, false)

export const createErrorSelector = (type: string) => (state: RootState) =>
  state.common.errors.get(type)

export const createTrackedLoadsSelector = (...types: string[]) =>
  createSelector(
    (state: RootState) => state.common.trackedLoads,
    (tracked) => types.flatMap((type) => tracked.get(type)?.toArray() ?? []),
  )
