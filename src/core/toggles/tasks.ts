import { put, select, takeLatest } from 'typed-redux-saga'
import { authActions } from '#/core/auth/actions'
import { selectSessionUserId } from '#/core/auth/selectors'
import { CmsService } from '#/core/cms/CmsService'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { latestRequest, runInBackground } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { GET_FEATURE_TOGGLES } from '#/core/toggles/slice'

export const getFeatureToggles = new AsyncSaga(GET_FEATURE_TOGGLES, function* (): SagaGenerator {
  const user = yield* select(selectSessionUserId)
  const { data: toggles } = yield* CmsService.getFeatureToggles(user)
  // Toggles differ between users: a late response must not apply to the next one.
  const isSameUser = user === (yield* select(selectSessionUserId))
  if (toggles && isSameUser) yield* put(getFeatureToggles.success(toggles))
}).catch(function* (error) {
  // The previous toggles stay in force; no toast.
  const failure = new Error(`Error getting Feature Toggles: ${error}`)
  yield* put(getFeatureToggles.error(failure, false))
})

export function* featureToggleSagas(): SagaGenerator {
  yield* latestRequest(getFeatureToggles)
  // Each user has their own.
  yield* takeLatest(authActions.INIT_AUTH, runInBackground(getFeatureToggles))
}
