import { delay, put, race, select, setContext, take } from 'typed-redux-saga'
import { failIfUserChanged } from '#/core/api/failIfUserChanged'
import { authActions } from '#/core/auth/actions'
import {
  selectClearingAuth,
  selectIsAuthenticated,
  selectIsRefreshing,
  selectIsRefreshTokenValid,
  selectRefreshToken,
  selectSessionUserId,
} from '#/core/auth/selectors'
import {
  type AddErrorAction,
  addError,
  addLoad,
  commonActions,
  removeLoad,
} from '#/core/common/actions'
import { selectIsOnline } from '#/core/common/selectors'
import { config } from '#/core/config/config'
import { HttpFailure } from '#/core/http/HttpFailure'
import { enqueue, idempotencyKeyOf, sendInOrder, timeoutErrorHandler } from '#/core/offline/outbox'
import {
  asyncDefaults,
  noLoadingOverlay,
  type RequestAction,
  type RequestMeta,
} from '#/core/requests/request'
import { type Action, type RequestType, successType } from '#/core/requests/requestType'
import { runAsyncSaga, runRequest } from '#/core/requests/runAsyncSaga'
import { SafeSaga, type TaskBody } from '#/core/requests/SafeSaga'
import { invalidSession } from '#/core/requests/SagaError'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { IDEMPOTENCY_KEY } from '#/core/store/taskRunner'

/** How long a request waits for a token refresh that another request started. */
const REFRESH_TIMEOUT_MS = 15_000

/** How often a request is repeated with a new access token after a 401. */
const MAX_RETRIES = 3

/**
 * A saga that calls a service. It tracks its load, dispatches a success action, refreshes an expired
 * access token and queues requests with `retryOnFail` while offline.
 */
export class AsyncSaga<P = undefined, R = undefined> extends SafeSaga<P, R> {
  readonly SUCCESS: string
  protected override readonly baseMeta = asyncDefaults

  constructor(id: RequestType<P, R>, body: TaskBody<P>, defaultMeta?: RequestMeta) {
    super(id, body, defaultMeta)
    this.SUCCESS = successType(id)
    this.catch(invalidTokenHandler).catch(timeoutErrorHandler)
  }

  success(...[payload]: undefined extends R ? [payload?: R] : [payload: R]) {
    return { type: this.SUCCESS, payload: payload as R }
  }

  protected override *run(action: RequestAction<P>): SagaGenerator {
    const { madeBy = yield* select(selectSessionUserId) } = action
    const isQueued = action.meta?.retryOnFail
    const request = isQueued ? yield* enqueue({ ...action, madeBy }) : { ...action, madeBy }
    if (isQueued) yield* setContext({ [IDEMPOTENCY_KEY]: yield* idempotencyKeyOf(request) })
    yield* put(addLoad(this.id, action.meta))
    const send = () => super.run(request)
    yield* isQueued ? sendInOrder(request, send) : send()
    yield* put(removeLoad(this.id, action.meta))
  }
}

/** Whether the access token exists and has not expired. */
export function* isAuthTokenValid(): SagaGenerator<boolean> {
  return yield* select(selectIsAuthenticated)
}

/**
 * Before requests that can't be repeated after a 401, such as uploads. Fails when another user signs in while the
 * renewal hangs: the file would be sent in their name.
 */
export function* renewExpiredToken(): SagaGenerator {
  if (yield* isAuthTokenValid()) return
  yield* failIfUserChanged(runAsyncSaga(authActions.REFRESH_TOKEN, undefined, noLoadingOverlay))
}

/** After a 401 of the backend: refreshes the access token and repeats the request. */
function* invalidTokenHandler(error: unknown, action: RequestAction): SagaGenerator {
  // The user has signed out since: drop the request.
  if (yield* hasUserChanged(action)) return endSilently(error, action)

  const refused =
    error instanceof HttpFailure &&
    error.request.status === 401 &&
    error.request.responseURL.startsWith(config.urls.apiUrl)
  if (!refused || !(yield* select(selectIsOnline))) throw error

  const isRefresh = action.type === authActions.REFRESH_TOKEN
  if (isRefresh || !(yield* select(selectRefreshToken))) {
    yield* endSession(action)
    return endSilently(error, action)
  }
  if ((action.repeats ?? 0) >= MAX_RETRIES) throw error

  const isRenewed = yield* hasNewToken(action)
  // The new token may be another user's.
  if (yield* hasUserChanged(action)) return endSilently(error, action)
  if (isRenewed) return yield* repeat(action)
  endSilently(error, action)
  // Without it, a page would take the failure for an empty answer.
  yield* put(addError({ id: action.type, global: false, error }))
}

/** Background work may fail silently. What the user did may not: the next handler keeps it. */
function endSilently(error: unknown, { meta }: RequestAction) {
  if (meta?.retryOnFail) throw error
}

/** Makes sure of a valid access token; false when the request already failed with one. */
function* hasNewToken(action: RequestAction): SagaGenerator<boolean> {
  if (yield* isAuthTokenValid()) return !action.meta?.dontRetry
  if (yield* select(selectIsRefreshing)) {
    const { failed } = yield* race({
      done: take(successType(authActions.REFRESH_TOKEN)),
      failed: take(isErrorOf(authActions.REFRESH_TOKEN)),
      signedOut: take(successType(authActions.CLEAR_AUTH)),
      late: delay(REFRESH_TIMEOUT_MS),
    })
    return !failed
  }
  const hadExpired = !(yield* select(selectIsRefreshTokenValid))
  try {
    yield* runAsyncSaga(authActions.REFRESH_TOKEN)
    // An expired session ends silently when it is renewed in the background, but not here.
    if (hadExpired && !(yield* select(selectRefreshToken)))
      yield* put(addError({ id: action.type, global: true, error: invalidSession() }))
  } catch (failure) {
    if (action.meta?.retryOnFail || (yield* hasUserChanged(action))) return false
    throw failure
  }
  return true
}

function* hasUserChanged({ madeBy }: RequestAction): SagaGenerator<boolean> {
  return Boolean(madeBy) && madeBy !== (yield* select(selectSessionUserId))
}

/** The refresh token has expired: signs out and shows one error, however many requests fail. */
function* endSession({ type, madeBy }: RequestAction): SagaGenerator {
  const error = invalidSession()
  if (!madeBy) throw error
  if (yield* select(selectClearingAuth)) return
  yield* runAsyncSaga(authActions.CLEAR_AUTH, { silent: true })
  yield* put(addError({ id: type, global: true, error }))
}

function* repeat(action: RequestAction): SagaGenerator {
  // Nobody waits for what is sent from the offline queue.
  const globalLoad = !action.meta?.isRetry
  // Under `takeLatest` this cancels the present run; its waiters get the outcome of the repeat.
  yield* runRequest({
    ...action,
    meta: { globalErrors: false, ...action.meta, globalLoad, dontRetry: true },
    repeats: (action.repeats ?? 0) + 1,
  })
}

const isErrorOf = (type: string) => (action: Action) =>
  action.type === commonActions.ADD_ERROR && (action as AddErrorAction).id === type
