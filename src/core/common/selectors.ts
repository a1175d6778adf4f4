import { createSelector } from 'reselect'
import type { RootState } from '#/core/store/state'
import { now } from '#/core/time'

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

/** The shortest time in which somebody reads of a failure and tries again. */
const REACTION_MS = 500

/**
 * The toasts of a request's failures that its next success removes. Another run that begins right after
 * a failure, such as the next item of the offline queue, is no second try.
 */
export const createSeenFailuresSelector = (type: string) => (state: RootState) =>
  state.common.notifications.filter(
    ({ failureOf, shownAt = 0 }) => failureOf === type && now() - shownAt >= REACTION_MS,
  )

export const createIsLoadingSelector = (type: string) => (state: RootState) =>
  state.common.loads.get(type, false)

export const createErrorSelector = (type: string) => (state: RootState) =>
  state.common.errors.get(type)

export const createTrackedLoadsSelector = (...types: string[]) =>
  createSelector(
    (state: RootState) => state.common.trackedLoads,
    (tracked) => types.flatMap((type) => tracked.get(type)?.toArray() ?? []),
  )
