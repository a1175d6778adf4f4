import { put, select, takeEvery } from 'typed-redux-saga'
import { authActions } from '#/core/auth/actions'
import { commonActions } from '#/core/common/actions'
import { selectIsOnline } from '#/core/common/selectors'
import { hasNoAnswer } from '#/core/http/HttpFailure'
import { AsyncSaga, isAuthTokenValid } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { request, unseen } from '#/core/requests/request'
import type { RequestType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { Task } from '#/core/requests/Task'
import { messageActions } from '#/messaging/requests'
import { userConnectionActions } from '#/recruiters/connections/requests'

/** Catches up with what happened while the app was out of sight. */
export const appBroughtToForeground = new AsyncSaga(
  commonActions.APP_BROUGHT_TO_FOREGROUND,
  function* (): Task {
    // It is asked for again once there is a network.
    if (!(yield* select(selectIsOnline))) return
    if (!(yield* isAuthTokenValid()))
      yield* runAsyncSaga(authActions.REFRESH_TOKEN, undefined, unseen)
    yield* reload(messageActions.INITIALIZE_MESSAGES)
    yield* reload(userConnectionActions.INITIATE_GET_CONNECTIONS)
    yield* put(appBroughtToForeground.success())
  },
).catch(function* (error): Task {
  // Without a network there is nothing that the user could do.
  yield* put(appBroughtToForeground.error(error, !hasNoAnswer(error)))
})

function* reload(type: RequestType): Task {
  try {
    yield* runAsyncSaga(type, undefined, unseen)
  } catch {
    // The request has recorded its failure, which must not keep the next from being sent.
  }
}

/** A phone often notices only after the user has come back that its network had gone. */
function* catchUp(): Task {
  yield* put(request(appBroughtToForeground.REQUEST, undefined, unseen))
}

export function* foregroundSagas(): Task {
  yield* latestRequest(appBroughtToForeground)
  yield* takeEvery(commonActions.ONLINE, catchUp)
}
