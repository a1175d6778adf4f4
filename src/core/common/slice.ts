/*
 * Holds which requests run, their last errors, the visible toasts and whether there is a network.
 * `REMOVE_LOAD` undoes what `ADD_LOAD` filed under the same id. Toasts are appended at the end,
 * and the saga that removes them takes the first, so the order of the list decides which goes
 * next.
 */
import { List, Map, Record, type RecordOf } from 'immutable'
import { commonActions, NOTIFICATION_TYPES, type ToastNotification } from '#/core/common/actions'
import { slice } from '#/core/store/slice'
import { now } from '#/core/time'

interface CommonFields {
  /** The types of running requests that show the full-screen loading view. */
  globalLoads: List<string>
  notifications: List<ToastNotification>
  /**
   * A mark and not a count: when two runs of a type overlap, the first to end clears it.
   * `trackedLoads` tells runs apart.
   */
  loads: Map<string, true>
  /** The `loadId`s of the running requests of each type. */
  trackedLoads: Map<string, List<string>>
  /** The last error by request type. */
  errors: Map<string, unknown>
  online: boolean
}

export type CommonState = RecordOf<CommonFields>

declare module '#/core/store/state' {
  interface RootState {
    common: CommonState
  }
}

export const CommonState = Record<CommonFields>({
  globalLoads: List(),
  notifications: List(),
  loads: Map(),
  trackedLoads: Map(),
  errors: Map(),
  online: true,
})

const isFailure = ({ type }: ToastNotification) => type === NOTIFICATION_TYPES.NEGATIVE

/**
 * Toasts of other kinds never match here, even with equal words. Two missing titles count as
 * equal.
 */
const isSameFailure = (one: ToastNotification, other: ToastNotification) =>
  isFailure(one) &&
  isFailure(other) &&
  one.title === other.title &&
  one.description === other.description

export const common = slice(CommonState(), (on) => {
  on.action(commonActions.ADD_LOAD, (state, { id, global, meta }) =>
    state.withMutations((next) => {
      // An id is listed once, however many runs of its type begin.
      if (global && !state.globalLoads.includes(id))
        next.update('globalLoads', (loads) => loads.push(id))
      const { loadId } = meta
      if (loadId)
        next.updateIn(['trackedLoads', id], (ids) => {
          // Nothing is stored under the id before its first tracked run.
          const tracked = (ids as List<string> | undefined) ?? List()
          return tracked.includes(loadId) ? tracked : tracked.push(loadId)
        })
      next.setIn(['loads', id], true)
    }),
  )

  on.action(commonActions.REMOVE_LOAD, (state, { id, meta }) =>
    state.withMutations((next) => {
      next.update('globalLoads', (loads) => loads.filter((load) => load !== id))
      const tracked = state.trackedLoads.get(id)
      // The last run to end leaves an empty list under the id, which adds nothing when the
      // selector joins the lists.
      if (meta?.loadId && tracked)
        next.setIn(
          ['trackedLoads', id],
          tracked.filter((loadId) => loadId !== meta.loadId),
        )
      next.deleteIn(['loads', id])
    }),
  )

  // Removing a field of an Immutable record sets it back to its default, here the empty list.
  on.action(commonActions.END_GLOBAL_LOADS, (state) => state.remove('globalLoads'))

  on.action(commonActions.ADD_ERROR, (state, { id, error }) => state.setIn(['errors', id], error))

  on.action(commonActions.REMOVE_ERROR, (state, { id }) => state.deleteIn(['errors', id]))

  on.action(commonActions.ADD_NOTIFICATION, (state, { notification }) => {
    const { notifications, online } = state
    const isShown = notifications.some(
      (toast) => toast.id === notification.id || isSameFailure(toast, notification),
    )
    // The toast already there keeps its place, its time and its `failureOf`: when A and then B
    // fail with the same words, it still belongs to A.
    if (isShown) return state
    // Without a network a dozen requests fail at the start, and their toasts would cover the tabs for
    // half a minute.
    const kept =
      !online && isFailure(notification) ? notifications.filterNot(isFailure) : notifications
    // The time is set last, so it replaces one that the caller gave.
    return state.set('notifications', kept.push({ ...notification, shownAt: now() }))
  })

  on.action(commonActions.REMOVE_NOTIFICATION, (state, { notification: { id, type } }) =>
    state.update('notifications', (toasts) =>
      toasts.filterNot((toast) => toast.id === id && toast.type === type),
    ),
  )

  on.action(commonActions.OFFLINE, (state) => state.set('online', false))
  on.action(commonActions.ONLINE, (state) => state.set('online', true))
})
