/*
 * Ties each notification request to the types of its payload and its result, for the code that
 * dispatches or handles it.
 */
import { requestType } from '#/core/requests/requestType'
import type { NotificationPage, UserNotification } from '#/messaging/notifications/records'

/**
 * Notifications are chosen by `sort`, not by `id`.
 */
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
