import { takeEvery, takeLatest } from 'typed-redux-saga'
import { type Action, type RequestType, successType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

interface Registered {
  REQUEST: string
  saga: (action: never) => SagaGenerator
}

type Watch = (type: string, saga: (action: Action) => SagaGenerator) => SagaGenerator<unknown>

/** Serves each request of these tasks; a newer one of a type ends the run before it. */
export function* latestRequest(...tasks: Registered[]): SagaGenerator {
  for (const { REQUEST, saga } of tasks) yield* (takeLatest as Watch)(REQUEST, saga as never)
}

/** Serves each request of these tasks side by side with others of its type. */
export function* everyRequest(...tasks: Registered[]): SagaGenerator {
  for (const { REQUEST, saga } of tasks) yield* (takeEvery as Watch)(REQUEST, saga as never)
}

type OnSuccess<R> = (action: Action<{ payload: R }>) => SagaGenerator

/** Runs a task after each success of a request; a newer one ends the run before it. */
export function* latestSuccess<P, R>(type: RequestType<P, R>, saga: OnSuccess<R>): SagaGenerator {
  yield* (takeLatest as Watch)(successType(type), saga as never)
}

export function* everySuccess<P, R>(type: RequestType<P, R>, saga: OnSuccess<R>): SagaGenerator {
  yield* (takeEvery as Watch)(successType(type), saga as never)
}
