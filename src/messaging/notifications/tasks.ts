import { put, select, takeEvery } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { authActions } from '#/core/auth/actions'
import { selectSessionUserId } from '#/core/auth/selectors'
import { selectIsOnline } from '#/core/common/selectors'
import { navigationActions, type OpenedNotification } from '#/core/navigation/requests'
import { AsyncSaga, renewExpiredToken } from '#/core/requests/AsyncSaga'
import { refetchIfStale } from '#/core/requests/refetchIfStale'
import { everyRequest, everySuccess, latestRequest } from '#/core/requests/register'
import {
  inBackground,
  noLoadingOverlay,
  type RequestAction,
  request,
} from '#/core/requests/request'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import {
  notificationActions,
  selectNotificationLastKey,
  selectNotifications,
  selectUnreadNotifications,
} from '#/messaging/notifications/slice'
import { toastUnlessOffline } from '#/messaging/tasks/toastUnlessOffline'

export const getNotifications = new AsyncSaga(
  notificationActions.GET_NOTIFICATIONS,
  function* ({ params: { initial } }): SagaGenerator {
    const cursor = initial ? null : yield* select(selectNotificationLastKey)
    if (cursor === '' || !(yield* select(selectSessionUserId))) {
      yield* put(getNotifications.success())
      return
    }
    const { data: notifications, lastKey } = (yield* refetchIfStale(selectNotifications, () =>
      ApiService.getNotifications(cursor),
    )).data
    if (notifications)
      yield* put(getNotifications.success({ notifications, lastKey, isNextPage: !initial }))
  },
).catch(toastUnlessOffline('Error getting notifications'))

/** The backend refuses longer lists. */
const MARKED_AT_ONCE = 1000

export const markNotificationsAsRead = new AsyncSaga(
  notificationActions.MARK_NOTIFICATIONS_AS_READ,
  function* ({ params: { notificationSorts } }): SagaGenerator {
    for (const sorts of portionsOf(notificationSorts, MARKED_AT_ONCE)) {
      const { data } = yield* ApiService.markNotificationsAsRead(sorts)
      yield* put(markNotificationsAsRead.success({ readNotifications: data.data }))
    }
  },
).catch(toastUnlessOffline('Error marking notifications as read'))

/** The ids are part of the request's URL, and servers refuse long URLs. */
const DELETED_AT_ONCE = 50

export const deleteNotifications = new AsyncSaga(
  notificationActions.DELETE_NOTIFICATIONS,
  function* ({ params: { notificationSorts } }): SagaGenerator {
    for (const sorts of portionsOf(notificationSorts, DELETED_AT_ONCE)) {
      yield* ApiService.deleteNotifications(sorts)
      yield* put(deleteNotifications.success({ notificationSorts: sorts }))
    }
  },
).catchWith('Error deleting notifications')

function* portionsOf<T>(list: readonly T[], size: number) {
  for (let from = 0; from < list.length; from += size) yield list.slice(from, from + size)
}

const newest = { initial: true }
function* reload(): SagaGenerator {
  yield* put(request(notificationActions.GET_NOTIFICATIONS, newest, inBackground))
}

/** What the user opened is read, also when it started the app and no list is there yet. */
function* markOpened({
  params,
}: RequestAction<{ notification: OpenedNotification }>): SagaGenerator {
  const id = params.notification.data?.notificationId
  if (!id || !(yield* select(selectIsOnline))) return
  const isOpened = ({ data }: OpenedNotification) => data?.notificationId === id
  try {
    if (!(yield* select(selectNotifications)).some(isOpened)) {
      yield* renewExpiredToken()
      yield* runAsyncSaga(notificationActions.GET_NOTIFICATIONS, newest, noLoadingOverlay)
    }
  } catch {
    // The requests have recorded their failures.
    return
  }
  const opened = (yield* select(selectUnreadNotifications)).find(isOpened)
  if (!opened) return
  const sorts = { notificationSorts: [opened.sort] }
  yield* put(request(notificationActions.MARK_NOTIFICATIONS_AS_READ, sorts, noLoadingOverlay))
}

export function* notificationSagas(): SagaGenerator {
  yield* latestRequest(getNotifications)
  // `takeLatest` would cancel the first request and leave its records as they were.
  yield* everyRequest(markNotificationsAsRead, deleteNotifications)
  yield* everySuccess(authActions.INIT_AUTH, reload)
  yield* takeEvery(navigationActions.HANDLE_NOTIFICATION_NAVIGATION, markOpened)
}
