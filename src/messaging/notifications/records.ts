import type { ApiResponseEnvelope } from '#/core/api/backend'
import type { userNotification } from '#/core/api/operations/notifications'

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

/** Those that are there for the `url` that they carry: opening one opens it. */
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
}
