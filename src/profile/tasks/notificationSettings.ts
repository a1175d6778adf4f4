import { put } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { ownId } from '#/core/auth/currentUser'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import type { Task } from '#/core/requests/Task'
import { upToDate } from '#/core/requests/upToDate'
import { userActions } from '#/profile/requests'
import { selectNotificationSettings } from '#/profile/selectors'

export const fetchNotificationSettings = new AsyncSaga(
  userActions.FETCH_NOTIFICATION_SETTINGS,
  function* (): Task {
    const id = yield* ownId()
    const read = () => ApiService.fetchNotificationSettings(id)
    const { data } = yield* upToDate(selectNotificationSettings, read)
    yield* put(fetchNotificationSettings.success({ notificationSettings: data.data }))
  },
).catch(function* (): Task {
  yield* put(fetchNotificationSettings.error('Error retrieving notification settings'))
})

export const updateNotificationSetting = new AsyncSaga(
  userActions.UPDATE_NOTIFICATION_SETTING,
  function* ({ params }): Task {
    const { data } = yield* ApiService.updateNotificationSetting(yield* ownId(), params)
    yield* put(updateNotificationSetting.success(data.data))
  },
).catch(function* (): Task {
  yield* put(updateNotificationSetting.error('Error updating notification settings'))
})
