/*
 * Loads the notification settings of the user that ownId yields, and writes a change to one of
 * them. Each saga makes a single ApiService call and puts its own success action with the answer.
 * A failure ends in the fixed message given to catchWith.
 */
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
).catchWith('Error retrieving notification settings')

export const updateNotificationSetting = new AsyncSaga(
  userActions.UPDATE_NOTIFICATION_SETTING,
  function* ({ params }): SagaGenerator {
    const { data } = yield* ApiService.updateNotificationSetting(yield* ownId(), params)
    // The answer body is itself the payload here, whereas the fetch wraps it in
    // notificationSettings.
    yield* put(updateNotificationSetting.success(data.data))
  },
).catchWith('Error updating notification settings')
