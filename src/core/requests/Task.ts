import type { SagaGenerator } from 'typed-redux-saga'

/** What a task body returns; naming it keeps a task from referring to its own type. */
export type Task<T = void> = SagaGenerator<T>
