import type * as saga from 'typed-redux-saga'

/** What a saga returns. Naming it keeps the compiler from finding the saga referring to its own type. */
export type SagaGenerator<T = void> = saga.SagaGenerator<T>
