import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import { mergeBySort } from '#/messaging/mergeBySort'
import type { UserNotification } from '#/messaging/notifications/records'
import { notificationActions } from '#/messaging/notifications/requests'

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
  on(notificationActions.GET_NOTIFICATIONS, (state, page) =>
    page
      ? state
          .update('notifications', (held) => mergeBySort(held, page.notifications))
          .set('lastKey', page.lastKey ? JSON.stringify(page.lastKey) : '')
      : state,
  )
  on(notificationActions.MARK_NOTIFICATIONS_AS_READ, (state, { readNotifications }) =>
    state.update('notifications', (held) => mergeBySort(held, readNotifications)),
  )
  on(notificationActions.DELETE_NOTIFICATIONS, (state, { notificationSorts }) =>
    state.update('notifications', (held) => removeNotifications(held, notificationSorts)),
  )
})
