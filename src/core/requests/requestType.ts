declare const params: unique symbol
declare const payload: unique symbol
declare const fields: unique symbol

/** The type of a request action: a plain string that carries the types of its params and payload. */
export type RequestType<P = undefined, R = undefined> = string & {
  readonly [params]: P
  readonly [payload]: R
}

/** The type of a plain action: a string that carries the types of its other fields. */
export type ActionType<F extends object = object> = string & { readonly [fields]: F }

export function requestType<P = undefined, R = undefined>(name: string) {
  return name as RequestType<P, R>
}

export function actionType<F extends object = object>(name: string) {
  return name as ActionType<F>
}

export type Action<F extends object = object> = { type: string } & F

export function action<F extends object>(type: ActionType<F>, values: F): Action<F> {
  return { type, ...values }
}

/** The type of the action that a request dispatches when it succeeds. */
export function successType(type: string) {
  return `${type}_SUCCESS`
}
