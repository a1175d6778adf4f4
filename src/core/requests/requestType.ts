declare const params: unique symbol
declare const payload: unique symbol
declare const fields: unique symbol

/** The name of a request. At run time a text; for the compiler also what it takes and answers. */
export type RequestType<P = undefined, R = undefined> = string & {
  readonly [params]: P
  readonly [payload]: R
}

/** The name of a plain action, with the fields that stand beside its `type`. */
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

/** The type of the action that reports a request's success. */
export function successType(type: string) {
  return `${type}_SUCCESS`
}
