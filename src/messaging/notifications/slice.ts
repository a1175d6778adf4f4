import { Record, type RecordOf } from 'immutable'
import { commonActions } from '#/core/common/actions'
import { slice } from '#/core/store/slice'
import { mergeBySort } from '#/messaging/mergeBySort'
import type { UserNotification } from '#/messaging/notifications/records'
import { notificationActions } from '#/messaging/notifications/requests'

interface NotificationFields {
  notifications: readonly UserNotification[]
  /** Where the next page begins, as a JSON cursor; empty after the last page. */
  lastKey: string
  /** The last load failed: an empty list doesn't mean that there are none. */
  hasFailed: boolean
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
  hasFailed: false,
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
          .set('hasFailed', false)
      : state,
  )
  on.action(commonActions.ADD_ERROR, (state, { id }) =>
    id === notificationActions.GET_NOTIFICATIONS ? state.set('hasFailed', true) : state,
  )
  on(notificationActions.MARK_NOTIFICATIONS_AS_READ, (state, { readNotifications }) =>
    state.update('notifications', (held) => mergeBySort(held, readNotifications)),
  )
  on(notificationActions.DELETE_NOTIFICATIONS, (state, { notificationSorts }) =>
    state.update('notifications', (held) => removeNotifications(held, notificationSorts)),
  )
})
