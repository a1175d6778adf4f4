import { Record, type RecordOf } from 'immutable'
import { createSelector } from 'reselect'
import type { ApiResponseEnvelope } from '#/core/api/backend'
import type { userNotification } from '#/core/api/operations/notifications'
import { requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'
import { mergeBySort } from '#/messaging/mergeBySort'

export const notificationTypes = {
  ACHIEVEMENT: 'Achievement',
  BMT_STARTING: 'BMT Starting',
  BMT_PREPERATION_REMINDER: 'bmtPreperationReminder',
  BULLETIN: 'Bulletin',
  CHAT: 'Chat',
  CONNECTION: 'Connection',
  CONNECTIONS: 'Connections',
  EVENT: 'Event',
  FLIGHT: 'Flight',
  LEADS_LIST: 'LEADS_LIST',
  MISSING_EAD: 'Missing EAD',
  COMPLETE_PROFILE: 'Complete Your Profile',
  PROFILE_GENERAL: 'Your Profile',
  LEADERBOARD: 'Leaderboard',
  UNKNOWN: 'Unknown',
  WEEKLY_VIDEO: 'weeklyVideo',
  WHATS_NEW: "What's New",
  MEASUREMENT: 'Measurement',
  ORDERS: 'Orders',
  UPCOMING_EVENT: 'UpcomingTalluxEvent',
  UPCOMING_EVENTS: 'UpcomingTalluxEvents',
  MASS_ALERT: 'MassAlert',
} as const

/** Notifications of these types open the `url` that they carry. */
export const typesWithUrl: readonly unknown[] = [
  notificationTypes.BMT_PREPERATION_REMINDER,
  notificationTypes.WEEKLY_VIDEO,
]

/**
 * The data of a notification, read when it is opened. Each type adds fields of its own, which come
 * from outside and are only read with care.
 */
export interface PushNotificationData {
  /** One of `notificationTypes`. */
  notificationType?: string
  /** The pushed notification and its record in the list share it. */
  notificationId?: string
  readonly [field: string]: unknown
}

export type UserNotification = ReturnType<typeof userNotification>

export type NotificationPage = Pick<ApiResponseEnvelope, 'lastKey'> & {
  notifications: UserNotification[]
  isNextPage?: boolean
}

type Chosen = { notificationSorts: string[] }

export const notificationActions = {
  /** The newest page, or the one after those that are held. */
  GET_NOTIFICATIONS: requestType<{ initial: boolean }, NotificationPage | undefined>(
    'GET_NOTIFICATIONS',
  ),
  MARK_NOTIFICATIONS_AS_READ: requestType<Chosen, { readNotifications: UserNotification[] }>(
    'MARK_NOTIFICATIONS_AS_READ',
  ),
  DELETE_NOTIFICATIONS: requestType<Chosen, Chosen>('DELETE_NOTIFICATIONS'),
}

interface NotificationFields {
  notifications: readonly UserNotification[]
  /** Where the next page begins, as a JSON cursor; empty after the last page. */
  lastKey: string
}

export type NotificationState = RecordOf<NotificationFields>

declare module '#/core/store/state' {
  interface RootState {
    notification: NotificationState
  }
}

export const NotificationState = Record<NotificationFields>({
  notifications: [],
  lastKey: '',
})

const removeNotifications = (held: readonly UserNotification[], sorts: Iterable<string>) => {
  const gone = new Set(sorts)
  return held.filter(({ sort }) => !gone.has(sort))
}

export const notification = slice(NotificationState(), (on) => {
  on(notificationActions.GET_NOTIFICATIONS, (state, page) => {
    if (!page) return state
    const { notifications, lastKey, isNextPage } = page
    const next = state.update('notifications', (held) => mergeBySort(held, notifications))
    // A reload of the newest page must not move the cursor back: the pages behind it are held already, so
    // the list would not grow, and it reports its end only once for each length.
    const oldest = notifications.at(-1)?.sort
    if (!isNextPage && state.notifications.some(({ sort }) => sort === oldest)) return next
    return next.set('lastKey', lastKey ? JSON.stringify(lastKey) : '')
  })
  on(notificationActions.MARK_NOTIFICATIONS_AS_READ, (state, { readNotifications }) =>
    state.update('notifications', (held) => mergeBySort(held, readNotifications)),
  )
  on(notificationActions.DELETE_NOTIFICATIONS, (state, { notificationSorts }) =>
    state.update('notifications', (held) => removeNotifications(held, notificationSorts)),
  )
})

export const selectNotifications = (state: RootState) => state.notification.notifications
export const selectNotificationLastKey = (state: RootState) => state.notification.lastKey

/** A notification without a date has only just arrived. */
const momentOf = ({ createdAt }: UserNotification) => createdAt ?? '9999'

/** The newest first. Dates compare as plain texts: the rules of a language take phones long. */
function notificationDatesCompare(a: UserNotification, b: UserNotification) {
  if (momentOf(a) === momentOf(b)) return 0
  return momentOf(a) < momentOf(b) ? 1 : -1
}

const selectBy = (isUnread: boolean) =>
  createSelector(selectNotifications, (notifications) =>
    notifications
      .filter(({ unread = false }) => unread === isUnread)
      .sort(notificationDatesCompare),
  )

export const selectUnreadNotifications = selectBy(true)
export const selectReadNotifications = selectBy(false)
export const selectUnreadNotificationsCount = (state: RootState) =>
  selectUnreadNotifications(state).length
