import { type CpsCallback, cps } from 'redux-saga/effects'
import { put } from 'typed-redux-saga'
import { createRequest, type ParamsAndMeta, type RequestAction } from '#/core/requests/request'
import type { RequestType } from '#/core/requests/requestType'
import { type Outcome, Run } from '#/core/requests/runs'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/**
 * Runs a request from within a saga and waits for that run's outcome. Throws its failure, unless the
 * failure was already shown to the user (`globalErrors`).
 */
export function* runAsyncSaga<P, R>(
  type: RequestType<P, R>,
  ...[params, meta]: ParamsAndMeta<P>
): SagaGenerator<Outcome<R>> {
  const flags = { globalErrors: false, ...meta }
  const outcome = yield* runRequest(createRequest<unknown>(type, params, flags))
  return outcome as Outcome<R>
}

/**
 * Runs a request whose success the next step relies on, and returns its payload. Throws also when the
 * request ended without reporting anything, or was parked until there is a network.
 */
export function* runOrThrow<P, R>(
  type: RequestType<P, R>,
  ...args: ParamsAndMeta<P>
): SagaGenerator<R> {
  const { success } = yield* runAsyncSaga(type, ...args)
  if (!success) throw new Error(`${type} ended without success`)
  return success.payload
}

/** Like `runAsyncSaga`, for an action that `createRequest` or `request` has made. */
export function* runRequest(action: RequestAction): SagaGenerator<Outcome> {
  const run = action.run ?? new Run()
  yield* put({ ...action, run })
  const outcome: Outcome = yield cps((done: CpsCallback<Outcome>) =>
    run.wait((result) => done(null, result)),
  )
  if (outcome.error && !action.meta?.globalErrors) throw outcome.error.error
  return outcome
}
