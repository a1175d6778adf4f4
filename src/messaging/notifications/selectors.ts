import { createSelector } from 'reselect'
import { createIsLoadingSelector } from '#/core/common/selectors'
import type { RootState } from '#/core/store/state'
import { now } from '#/core/time'
import type { UserNotification } from '#/messaging/notifications/records'
import { notificationActions } from '#/messaging/notifications/requests'

export const selectNotifications = (state: RootState) => state.notification.notifications
export const selectNotificationLastKey = (state: RootState) => state.notification.lastKey
export const selectIsLoadingNotifications = createIsLoadingSelector(
  notificationActions.GET_NOTIFICATIONS,
)

/** The newest first; one without a date has only just come. */
export function notificationDatesCompare(a: UserNotification, b: UserNotification) {
  const present = new Date(now()).toISOString()
  return (b.createdAt ?? present).localeCompare(a.createdAt ?? present)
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
