import { put, take, takeLatest } from 'typed-redux-saga'
import { authActions } from '#/core/auth/actions'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { request, unseen } from '#/core/requests/request'
import type { Task } from '#/core/requests/Task'
import { startupActions } from '#/core/startup/actions'
import { storeActions } from '#/core/store/actions'
import { GET_VERSION_CHECKS } from '#/core/versions/requests'

/** Brings the session and the minimum versions up to date, at the start and after a sign-out. */
export const appStartup = new AsyncSaga(
  startupActions.RUN_STARTUP_SAGA,
  function* ({ params }): Task {
    if (params?.waitForHydrate) yield* take(storeActions.REHYDRATE)
    yield* put(request(authActions.GET_NEW_REFRESH_TOKEN, undefined, unseen))
    yield* put(request(authActions.REFRESH_TOKEN, undefined, unseen))
    yield* put(request(GET_VERSION_CHECKS, undefined, unseen))
    yield* put(appStartup.success())
  },
)

export function* startupSagas(): Task {
  yield* takeLatest(appStartup.REQUEST, appStartup.saga)
}
