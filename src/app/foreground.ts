import { put, select, takeEvery } from 'typed-redux-saga'
import { authActions } from '#/core/auth/actions'
import { commonActions } from '#/core/common/actions'
import { selectIsOnline } from '#/core/common/selectors'
import { isNetworkError } from '#/core/http/HttpFailure'
import { AsyncSaga, isAuthTokenValid } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { noLoadingOverlay, request } from '#/core/requests/request'
import type { RequestType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { messageActions } from '#/messaging/requests'
import { userConnectionActions } from '#/recruiters/connections/requests'

/** Catches up with what happened while the app was out of sight. */
export const appBroughtToForeground = new AsyncSaga(
  commonActions.APP_BROUGHT_TO_FOREGROUND,
  function* (): SagaGenerator {
    // It is asked for again once there is a network.
    if (!(yield* select(selectIsOnline))) return
    if (!(yield* isAuthTokenValid()))
      yield* runAsyncSaga(authActions.REFRESH_TOKEN, undefined, noLoadingOverlay)
    yield* reload(messageActions.INITIALIZE_MESSAGES)
    yield* reload(userConnectionActions.INITIATE_GET_CONNECTIONS)
    yield* put(appBroughtToForeground.success())
  },
).catch(function* (error): SagaGenerator {
  // Without a network there is nothing that the user could do.
  yield* put(appBroughtToForeground.error(error, !isNetworkError(error)))
})

function* reload(type: RequestType): SagaGenerator {
  try {
    yield* runAsyncSaga(type, undefined, noLoadingOverlay)
  } catch {
    // The request has recorded its failure, which must not keep the next from being sent.
  }
}

/** A phone often notices only after the user has come back that its network had gone. */
function* catchUp(): SagaGenerator {
  yield* put(request(appBroughtToForeground.REQUEST, undefined, noLoadingOverlay))
}

export function* foregroundSagas(): SagaGenerator {
  yield* latestRequest(appBroughtToForeground)
  yield* takeEvery(commonActions.ONLINE, catchUp)
}
