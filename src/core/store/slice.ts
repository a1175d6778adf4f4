import {
  type Action,
  type ActionType,
  type RequestType,
  successType,
} from '#/core/requests/requestType'

export interface On<S> {
  /** Handles a request's success. */
  <P, R>(type: RequestType<P, R>, change: (state: S, payload: R) => S): void
  /** Handles a plain action. */
  action<F extends object>(type: ActionType<F>, change: (state: S, action: Action<F>) => S): void
}

/** Creates a reducer from handlers by action type. */
export function slice<S>(initial: S, describe: (on: On<S>) => void) {
  const changes = new Map<string, (state: S, action: never) => S>()
  const on = ((type, change) => {
    changes.set(successType(type), (state, action: { payload: never }) =>
      change(state, action.payload),
    )
  }) as On<S>
  on.action = (type, change) => {
    changes.set(type, change)
  }
  describe(on)
  return (state: S | undefined = initial, action: { type: string }): S => {
    const change = changes.get(action.type)
    return change ? change(state, action as never) : state
  }
}
