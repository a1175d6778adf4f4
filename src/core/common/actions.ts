/*
 * Defines the actions that tell the store of running requests, their errors, toasts and the
 * network, with functions that build them. Loads and errors are filed under an `id`, the request's
 * type, so whatever removes one has to give the same `id` as whatever added it.
 */
import type { RequestMeta } from '#/core/requests/request'
import { type Action, action, actionType, requestType } from '#/core/requests/requestType'

/** The kinds of toast, named after their background colour. */
export const NOTIFICATION_TYPES = {
  NEGATIVE: 'negative',
  WARNING: 'warning',
  POSITIVE: 'positive',
  ACTION: 'action',
} as const

export type NotificationType = (typeof NOTIFICATION_TYPES)[keyof typeof NOTIFICATION_TYPES]

export interface ToastNotification {
  id: string
  type: NotificationType
  title?: string
  description: string
  /** The request whose failure it shows. When a later try succeeds, the toast goes. */
  failureOf?: string
  /** When it appeared, in epoch milliseconds. */
  shownAt?: number
}

export interface AddLoad {
  id: string
  /**
   * Whether the load counts for the full-screen loading view.
   */
  global: boolean
  meta: RequestMeta
}

export interface AddError {
  id: string
  global: boolean
  /**
   * Of no fixed kind: a text, an `Error` or nothing at all may arrive here.
   */
  error: unknown
}

export type AddErrorAction = Action<AddError>

export const commonActions = {
  APP_BROUGHT_TO_FOREGROUND: requestType('APP_BROUGHT_TO_FOREGROUND'),
  ADD_LOAD: actionType<AddLoad>('COMMON_ADD_LOAD'),
  REMOVE_LOAD: actionType<{ id: string; meta?: RequestMeta }>('COMMON_REMOVE_LOAD'),
  /** Ends the full-screen loading view of all running requests. */
  END_GLOBAL_LOADS: actionType('COMMON_END_GLOBAL_LOADS'),
  ADD_ERROR: actionType<AddError>('COMMON_ADD_ERROR'),
  REMOVE_ERROR: actionType<{ id: string }>('COMMON_REMOVE_ERROR'),
  ADD_NOTIFICATION: actionType<{ notification: ToastNotification }>('COMMON_ADD_NOTIFICATION'),
  REMOVE_NOTIFICATION: actionType<{
    notification: Pick<ToastNotification, 'id' | 'type'>
  }>('COMMON_REMOVE_NOTIFICATION'),
  OFFLINE: actionType('COMMON_OFFLINE'),
  ONLINE: actionType('COMMON_ONLINE'),
}

/**
 * A missing flag becomes false: `addLoad('SAVE')` carries `global: false` and an empty `meta`.
 */
export const addLoad = (id: string, meta: RequestMeta = {}) =>
  action(commonActions.ADD_LOAD, { id, global: meta.globalLoad === true, meta })

/**
 * Without a `loadId` in `meta` the load of this type ends, but its tracked runs stay listed.
 */
export const removeLoad = (id: string, meta?: RequestMeta) =>
  action(commonActions.REMOVE_LOAD, { id, meta })

export const addError = (fields: AddError): AddErrorAction =>
  action(commonActions.ADD_ERROR, fields)

export const removeError = (id: string) => action(commonActions.REMOVE_ERROR, { id })

/**
 * Numbers the toasts that come without an id: NOTIFICATION_0, then NOTIFICATION_1. A default value
 * is worked out only when the id is undefined, so a toast with its own id uses up no number.
 */
let toasts = 0

/** Shows a toast. */
export function notificationAction({
  id = `NOTIFICATION_${toasts++}`,
  ...toast
}: Omit<ToastNotification, 'id'> & { id?: string }) {
  return action(commonActions.ADD_NOTIFICATION, { notification: { id, ...toast } })
}

/** Shows a positive toast. */
export const successToast = (title: string, description: string, id?: string) =>
  notificationAction({ type: NOTIFICATION_TYPES.POSITIVE, title, description, id })

/**
 * A whole toast may be passed, but only the two fields that the removal compares go into the
 * action.
 */
export const removeNotification = ({ id, type }: Pick<ToastNotification, 'id' | 'type'>) =>
  action(commonActions.REMOVE_NOTIFICATION, { notification: { id, type } })
