import { takeEvery, takeLatest } from 'typed-redux-saga'
import { type Action, type RequestType, successType } from '#/core/requests/requestType'
import type { Task } from '#/core/requests/Task'

interface Registered {
  REQUEST: string
  saga: (action: never) => Task
}

type Watch = (type: string, saga: (action: Action) => Task) => Task<unknown>

/** Serves each request of these tasks; a newer one of a type ends the run before it. */
export function* latestRequest(...tasks: Registered[]): Task {
  for (const { REQUEST, saga } of tasks) yield* (takeLatest as Watch)(REQUEST, saga as never)
}

/** Serves each request of these tasks side by side with others of its type. */
export function* everyRequest(...tasks: Registered[]): Task {
  for (const { REQUEST, saga } of tasks) yield* (takeEvery as Watch)(REQUEST, saga as never)
}

type OnSuccess<R> = (action: Action<{ payload: R }>) => Task

/** Runs a task after each success of a request; a newer one ends the run before it. */
export function* latestSuccess<P, R>(type: RequestType<P, R>, saga: OnSuccess<R>): Task {
  yield* (takeLatest as Watch)(successType(type), saga as never)
}

export function* everySuccess<P, R>(type: RequestType<P, R>, saga: OnSuccess<R>): Task {
  yield* (takeEvery as Watch)(successType(type), saga as never)
}
