import { put, select, takeLatest } from 'typed-redux-saga'
import { authActions } from '#/core/auth/actions'
import { CmsService } from '#/core/cms/CmsService'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { successType } from '#/core/requests/requestType'
import type { Task } from '#/core/requests/Task'
import type { RootState } from '#/core/store/state'
import { GET_FEATURE_TOGGLES } from '#/core/toggles/requests'

const selectUserId = (state: RootState) => state.user.loggedInUser?.id ?? null

export const getFeatureToggles = new AsyncSaga(GET_FEATURE_TOGGLES, function* (): Task {
  const { data: toggles } = yield* CmsService.getFeatureToggles(yield* select(selectUserId))
  if (toggles) yield* put(getFeatureToggles.success(toggles))
}).catch(function* (error) {
  // What was known stays in force, and nobody is told.
  const failure = new Error(`Error getting Feature Toggles: ${error}`)
  yield* put(getFeatureToggles.error(failure, false))
})

export function* featureToggleSagas(): Task {
  yield* takeLatest(getFeatureToggles.REQUEST, getFeatureToggles.saga)
  // The first load may come before the stored user is back.
  yield* takeLatest(successType(authActions.INIT_AUTH), getFeatureToggles.saga)
}
