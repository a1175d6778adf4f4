import { delay, fork, put, race, select, take, takeEvery } from 'typed-redux-saga'
import {
  type AddErrorAction,
  commonActions,
  NOTIFICATION_TYPES,
  notificationAction,
  removeNotification,
  type ToastNotification,
} from '#/core/common/actions'
import { selectCommon } from '#/core/common/selectors'
import type { Action } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { storeActions } from '#/core/store/actions'

export function* toastSagas(): SagaGenerator {
  yield* takeEvery(commonActions.ADD_ERROR, showError)
  yield* fork(removeToasts)
}

/** Reading time in milliseconds. */
function displayTime({ title, description }: Pick<ToastNotification, 'title' | 'description'>) {
  const words = (text = '') => (text ? text.split(' ').length : 0)
  return (words(description) + words(title)) * 400 + 1000
}

/** Removes the toasts in order, each after its reading time. */
function* removeToasts(): SagaGenerator {
  while (true) {
    const toast = (yield* select(selectCommon)).notifications.first()
    if (!toast) {
      yield* take(commonActions.ADD_NOTIFICATION)
      continue
    }
    const { read } = yield* race({
      read: delay(displayTime(toast)),
      gone: take((action: Action) => isRemovalOf(toast, action)),
    })
    if (read) yield* put(removeNotification(toast))
  }
}

function isRemovalOf(toast: ToastNotification, action: Action) {
  if (action.type === storeActions.RESET_STORE) return true
  if (action.type !== commonActions.REMOVE_NOTIFICATION) return false
  const { notification } = action as ReturnType<typeof removeNotification>
  return notification.id === toast.id && notification.type === toast.type
}

/**
 * Shows a global error as a toast, unless one with the same text is visible. Without a network it
 * replaces the errors before it: a start lets a dozen requests fail, whose toasts would cover the tabs
 * for half a minute.
 */
function* showError({ id, global, error }: AddErrorAction): SagaGenerator {
  if (!global) return
  const toast = { title: titleOf(error), description: textOf(error) }
  const { notifications, online } = yield* select(selectCommon)
  if (notifications.some((shown) => hasWordsOf(shown, toast))) return
  const replaced = notifications.filter(
    ({ type }) => !online && type === NOTIFICATION_TYPES.NEGATIVE,
  )
  for (const shown of replaced) yield* put(removeNotification(shown))
  const isTaken = notifications.some((shown) => shown.id === id && !replaced.includes(shown))
  yield* put(
    notificationAction({
      type: NOTIFICATION_TYPES.NEGATIVE,
      ...toast,
      ...(isTaken ? undefined : { id }),
    }),
  )
}

type Words = Pick<ToastNotification, 'title' | 'description'>

const hasWordsOf = (one: Words, other: Words) =>
  one.title === other.title && one.description === other.description

function fieldOf(error: unknown, name: 'title' | 'message') {
  const value = (error as { [name]?: unknown } | null | undefined)?.[name as never]
  return value ? String(value) : undefined
}

const titleOf = (error: unknown) => fieldOf(error, 'title')

const textOf = (error: unknown) => fieldOf(error, 'message') ?? String(error || 'Error')
