import { put, select, takeEvery } from 'typed-redux-saga'
import { commonActions } from '#/core/common/actions'
import { selectIsOnline } from '#/core/common/selectors'
import { isNetworkError } from '#/core/http/HttpFailure'
import { queryClient } from '#/core/queries/queries'
import { AsyncSaga, isAuthTokenValid, renewExpiredToken } from '#/core/requests/AsyncSaga'
import { latestRequest } from '#/core/requests/register'
import { inBackground, noLoadingOverlay, request } from '#/core/requests/request'
import type { RequestType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { notificationActions } from '#/messaging/notifications/slice'
import { messageActions } from '#/messaging/requests'
import { userActions } from '#/profile/requests'
import { userConnectionActions } from '#/recruiters/connections/requests'
import { reloadTraining } from '#/training/reloadTraining'

/**
 * Reloads the user's record, messages, connections, notifications and the training record after the app was in the
 * background.
 */
const appBroughtToForeground = new AsyncSaga(
  commonActions.APP_BROUGHT_TO_FOREGROUND,
  function* (): SagaGenerator {
    // Dispatched again on reconnect.
    if (!(yield* select(selectIsOnline))) return
    // Others may have changed the user's roles. A renewal of the access token loads the record too.
    if (yield* isAuthTokenValid())
      yield* put(request(userActions.GET_LOGGED_IN_USER, undefined, inBackground))
    else yield* renewExpiredToken()
    // Repeats the stale queries of mounted screens.
    queryClient.getQueryCache().onFocus()
    yield* reload(messageActions.INITIALIZE_MESSAGES)
    yield* reload(userConnectionActions.INITIATE_GET_CONNECTIONS)
    // Phones report no push that arrives in the background, unless the user taps it.
    yield* put(request(notificationActions.GET_NOTIFICATIONS, { initial: true }, inBackground))
    try {
      yield* reloadTraining()
    } catch {
      // What is held stays. Each save of it reads the record first.
    }
    yield* put(appBroughtToForeground.success())
  },
).catch(function* (error): SagaGenerator {
  // A network error needs no toast: the user can't do anything about it.
  yield* put(appBroughtToForeground.error(error, !isNetworkError(error)))
})

function* reload(type: RequestType): SagaGenerator {
  try {
    yield* runAsyncSaga(type, undefined, noLoadingOverlay)
  } catch {
    // The request has stored its own error; the next one is still sent.
  }
}

/** Phones often notice a lost network only after the app is back in the foreground. */
function* reloadOnReconnect(): SagaGenerator {
  yield* put(request(appBroughtToForeground.REQUEST, undefined, noLoadingOverlay))
}

export function* foregroundSagas(): SagaGenerator {
  yield* latestRequest(appBroughtToForeground)
  yield* takeEvery(commonActions.ONLINE, reloadOnReconnect)
}
