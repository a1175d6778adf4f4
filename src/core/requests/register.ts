import { takeEvery, takeLatest } from 'typed-redux-saga'
import type { AsyncSaga } from '#/core/requests/AsyncSaga'
import { noLoadingOverlay } from '#/core/requests/request'
import { type Action, type RequestType, successType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

interface Registered {
  REQUEST: string
  saga: (action: never) => SagaGenerator
}

type Watch = (type: string, saga: (action: Action) => SagaGenerator) => SagaGenerator<unknown>

/** `takeLatest` for each saga: a newer request of a type cancels the running one. */
export function* latestRequest(...sagas: Registered[]): SagaGenerator {
  for (const { REQUEST, saga } of sagas) yield* (takeLatest as Watch)(REQUEST, saga as never)
}

/** `takeEvery` for each saga: requests of a type run in parallel. */
export function* everyRequest(...sagas: Registered[]): SagaGenerator {
  for (const { REQUEST, saga } of sagas) yield* (takeEvery as Watch)(REQUEST, saga as never)
}

type OnSuccess<R> = (action: Action<{ payload: R }>) => SagaGenerator

/** Runs a saga after each success of a request; a newer success cancels the running one. */
export function* latestSuccess<P, R>(type: RequestType<P, R>, saga: OnSuccess<R>): SagaGenerator {
  yield* (takeLatest as Watch)(successType(type), saga as never)
}

export function* everySuccess<P, R>(type: RequestType<P, R>, saga: OnSuccess<R>): SagaGenerator {
  yield* (takeEvery as Watch)(successType(type), saga as never)
}

/**
 * Runs a saga without its request: `takeLatest` would cancel the one that a screen has sent, and the
 * default flags would cover the screen with the loading view. Without a network it fails silently.
 */
export const runInBackground =
  <R>({ REQUEST, saga }: AsyncSaga<undefined, R>) =>
  () =>
    saga({ type: REQUEST, params: undefined, meta: { ...noLoadingOverlay, quietOffline: true } })
