import { put, select, takeEvery } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { authActions } from '#/core/auth/actions'
import { selectIsOnline } from '#/core/common/selectors'
import { navigationActions, type OpenedNotification } from '#/core/navigation/requests'
import { AsyncSaga, isAuthTokenValid } from '#/core/requests/AsyncSaga'
import { everyRequest, everySuccess, latestRequest } from '#/core/requests/register'
import { type RequestAction, request, unseen } from '#/core/requests/request'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { Task } from '#/core/requests/Task'
import { upToDate } from '#/core/requests/upToDate'
import { notificationActions } from '#/messaging/notifications/requests'
import {
  selectNotificationLastKey,
  selectNotifications,
  selectUnreadNotifications,
} from '#/messaging/notifications/selectors'

export const getNotifications = new AsyncSaga(
  notificationActions.GET_NOTIFICATIONS,
  function* ({ params: { initial } }): Task {
    const cursor = initial ? null : yield* select(selectNotificationLastKey)
    if (cursor === '' || !(yield* isAuthTokenValid())) {
      yield* put(getNotifications.success())
      return
    }
    const { data: notifications, lastKey } = (yield* upToDate(selectNotifications, () =>
      ApiService.getNotifications(cursor),
    )).data
    if (notifications) yield* put(getNotifications.success({ notifications, lastKey }))
  },
).catch(function* (): Task {
  yield* put(getNotifications.error('Error getting notifications'))
})

export const markNotificationsAsRead = new AsyncSaga(
  notificationActions.MARK_NOTIFICATIONS_AS_READ,
  function* ({ params: { notificationSorts } }): Task {
    if (notificationSorts.length === 0) return
    const { data } = yield* ApiService.markNotificationsAsRead(notificationSorts)
    yield* put(markNotificationsAsRead.success({ readNotifications: data.data }))
  },
).catch(function* (): Task {
  yield* put(markNotificationsAsRead.error('Error marking notifications as read'))
})

export const deleteNotifications = new AsyncSaga(
  notificationActions.DELETE_NOTIFICATIONS,
  function* ({ params: { notificationSorts } }): Task {
    if (notificationSorts.length === 0) return
    yield* ApiService.deleteNotifications(notificationSorts)
    yield* put(deleteNotifications.success({ notificationSorts }))
  },
).catch(function* (): Task {
  yield* put(deleteNotifications.error('Error deleting notifications'))
})

const newest = { initial: true }
function* reload(): Task {
  yield* put(request(notificationActions.GET_NOTIFICATIONS, newest, unseen))
}

/** What the user opened is read, also when it started the app and no list is there yet. */
function* markOpened({ params }: RequestAction<{ notification: OpenedNotification }>): Task {
  const id = params.notification.data?.notificationId
  if (!id || !(yield* select(selectIsOnline))) return
  const isOpened = ({ data }: OpenedNotification) => data?.notificationId === id
  try {
    if (!(yield* select(selectNotifications)).some(isOpened)) {
      if (!(yield* isAuthTokenValid()))
        yield* runAsyncSaga(authActions.REFRESH_TOKEN, undefined, unseen)
      yield* runAsyncSaga(notificationActions.GET_NOTIFICATIONS, newest, unseen)
    }
  } catch {
    // The requests have recorded their failures.
    return
  }
  const opened = (yield* select(selectUnreadNotifications)).find(isOpened)
  if (!opened) return
  const sorts = { notificationSorts: [opened.sort] }
  yield* put(request(notificationActions.MARK_NOTIFICATIONS_AS_READ, sorts, unseen))
}

export function* notificationSagas(): Task {
  yield* latestRequest(getNotifications)
  // One never ends another: its records would be left behind.
  yield* everyRequest(markNotificationsAsRead, deleteNotifications)
  yield* everySuccess(authActions.INIT_AUTH, reload)
  yield* takeEvery(navigationActions.HANDLE_NOTIFICATION_NAVIGATION, markOpened)
}
