import { put } from 'typed-redux-saga'
import { ApiService } from '#/core/api/ApiService'
import { ownId } from '#/core/auth/currentUser'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { userActions } from '#/profile/requests'

export const fetchNotificationSettings = new AsyncSaga(
  userActions.FETCH_NOTIFICATION_SETTINGS,
  function* (): SagaGenerator {
    const { data } = yield* ApiService.fetchNotificationSettings(yield* ownId())
    yield* put(fetchNotificationSettings.success({ notificationSettings: data.data }))
  },
).catch(function* (): SagaGenerator {
  yield* put(fetchNotificationSettings.error('Error retrieving notification settings'))
})

export const updateNotificationSetting = new AsyncSaga(
  userActions.UPDATE_NOTIFICATION_SETTING,
  function* ({ params }): SagaGenerator {
    const { data } = yield* ApiService.updateNotificationSetting(yield* ownId(), params)
    yield* put(updateNotificationSetting.success(data.data))
  },
).catch(function* (): SagaGenerator {
  yield* put(updateNotificationSetting.error('Error updating notification settings'))
})
