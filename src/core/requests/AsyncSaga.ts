import { delay, put, race, select, take } from 'typed-redux-saga'
import { authActions } from '#/core/auth/actions'
import { selectAuthUserToken, selectIsRefreshing, selectRefreshToken } from '#/core/auth/selectors'
import { isTokenValid } from '#/core/auth/tokens'
import { type AddErrorAction, addLoad, commonActions, removeLoad } from '#/core/common/actions'
import { selectIsOnline } from '#/core/common/selectors'
import { config } from '#/core/config/config'
import { HttpFailure } from '#/core/http/HttpFailure'
import { parkRequest, queueActions } from '#/core/offline/actions'
import type { RequestAction, RequestMeta } from '#/core/requests/request'
import { type Action, type RequestType, successType } from '#/core/requests/requestType'
import { runAsyncSaga, runRequest } from '#/core/requests/runAsyncSaga'
import type { Outcome } from '#/core/requests/runs'
import { SafeSaga, type TaskBody } from '#/core/requests/SafeSaga'
import { NETWORK_ERROR, SagaError } from '#/core/requests/SagaError'
import type { Task } from '#/core/requests/Task'

/** How long a request waits for somebody else's renewal of the access token. */
const REFRESH_LIMIT = 15_000

/** A refused request is repeated with a new access token this often, then it has failed. */
const MOST_REPEATS = 3

/**
 * A request task that talks to a service: it marks its load, reports success, renews an expired
 * access token unseen and parks what can wait for a network.
 */
export class AsyncSaga<P = undefined, R = undefined> extends SafeSaga<P, R> {
  readonly SUCCESS: string

  constructor(id: RequestType<P, R>, body: TaskBody<P>, defaultMeta?: RequestMeta) {
    super(id, body, defaultMeta, 'async')
    this.SUCCESS = successType(id)
    this.catch(invalidTokenHandler).catch(timeoutErrorHandler)
  }

  success(...[payload]: undefined extends R ? [payload?: R] : [payload: R]) {
    return { type: this.SUCCESS, payload: payload as R }
  }

  protected override *run(action: RequestAction<P>): Task {
    yield* put(addLoad(this.id, action.meta))
    yield* super.run(action)
    yield* put(removeLoad(this.id, action.meta))
  }

  protected override outcomeOf(action: Action): Outcome | undefined {
    if (action.type === this.SUCCESS) return { success: action as Action<{ payload: R }> }
    if (action.type === queueActions.ADD_TO_QUEUE && 'id' in action && action.id === this.id)
      return { queuedOffline: action }
    return super.outcomeOf(action)
  }
}

/** Whether the access token is good at this moment. */
export function* isAuthTokenValid(): Task<boolean> {
  return isTokenValid(yield* select(selectAuthUserToken))
}

/** Renews the access token after the backend refused it, and repeats the request. */
function* invalidTokenHandler(error: unknown, action: RequestAction): Task {
  const refused =
    error instanceof HttpFailure &&
    error.request.status === 401 &&
    error.request.responseURL.startsWith(config.urls.apiUrl)
  if (!refused || !(yield* select(selectIsOnline))) throw error

  if (
    action.type === authActions.REFRESH_TOKEN ||
    !isTokenValid(yield* select(selectRefreshToken))
  ) {
    yield* runAsyncSaga(authActions.CLEAR_AUTH, { silent: true })
    throw new SagaError({ title: 'Invalid Session', message: ' Please log in again.' })
  }

  if ((action.repeats ?? 0) >= MOST_REPEATS) throw error

  if (yield* isAuthTokenValid()) {
    if (action.meta?.dontRetry) return
  } else if (yield* select(selectIsRefreshing)) {
    const { failed } = yield* race({
      done: take(successType(authActions.REFRESH_TOKEN)),
      failed: take(isErrorOf(authActions.REFRESH_TOKEN)),
      late: delay(REFRESH_LIMIT),
    })
    if (failed) return
  } else {
    yield* runAsyncSaga(authActions.REFRESH_TOKEN)
  }

  yield* repeat(action)
}

function* repeat(action: RequestAction): Task {
  // Under a latest-only registration this ends the present run; those who wait for it are answered
  // by the repeat.
  yield* runRequest({
    ...action,
    meta: { globalErrors: false, ...action.meta, globalLoad: true, dontRetry: true },
    repeats: (action.repeats ?? 0) + 1,
  })
}

/** Parks a request that may wait, when it failed for want of a network. */
function* timeoutErrorHandler(error: unknown, action: RequestAction): Task {
  const { retryOnFail, isRetry } = action.meta ?? {}
  const lacksNetwork =
    (error instanceof Error && error.message === NETWORK_ERROR) ||
    (error instanceof HttpFailure && error.request.status === 400 && !isRetry) ||
    !(yield* select(selectIsOnline))
  if (!retryOnFail || !lacksNetwork) throw error
  yield* put(parkRequest(action))
}

const isErrorOf = (type: string) => (action: Action) =>
  action.type === commonActions.ADD_ERROR && (action as AddErrorAction).id === type
