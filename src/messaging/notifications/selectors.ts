import { createSelector } from 'reselect'
import type { RootState } from '#/core/store/state'
import type { UserNotification } from '#/messaging/notifications/records'

export const selectNotifications = (state: RootState) => state.notification.notifications
export const selectNotificationLastKey = (state: RootState) => state.notification.lastKey

/** One without a date has only just come. */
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
