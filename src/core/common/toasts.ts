/*
 * Turns global errors into toasts and takes toasts away one at a time. `showError` only puts an
 * action; the slice decides whether the toast is added, and `removeToasts` then finds it in the
 * store.
 */
import { call, delay, fork, put, race, select, take, takeEvery } from 'typed-redux-saga'
import {
  type AddErrorAction,
  commonActions,
  NOTIFICATION_TYPES,
  notificationAction,
  removeNotification,
  type ToastNotification,
} from '#/core/common/actions'
import { selectCommon } from '#/core/common/selectors'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

export function* toastSagas(): SagaGenerator {
  yield* takeEvery(commonActions.ADD_ERROR, showError)
  yield* fork(removeToasts)
}

/** Reading time in milliseconds. */
function displayTime({ title, description }: Pick<ToastNotification, 'title' | 'description'>) {
  // Splitting an empty text would give one empty word, so it is counted as none.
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
    // When the toast goes early, nothing is left to remove, and the next one starts with its full
    // time.
    const { read } = yield* race({
      read: delay(displayTime(toast)),
      gone: call(waitUntilGone, toast),
    })
    if (read) yield* put(removeNotification(toast))
  }
}

function* waitUntilGone(toast: ToastNotification): SagaGenerator {
  // Looks before it waits, then again after each action. `includes` compares plain objects by
  // identity, so another toast with equal fields doesn't count.
  while ((yield* select(selectCommon)).notifications.includes(toast)) yield* take('*')
}

/** Shows a global error as a toast. */
function* showError({ id, global, error }: AddErrorAction): SagaGenerator {
  if (!global) return
  yield* put(
    notificationAction({
      type: NOTIFICATION_TYPES.NEGATIVE,
      title: fieldOf(error, 'title'),
      description: fieldOf(error, 'message') ?? String(error || 'Error'),
      failureOf: id,
    }),
  )
}

function fieldOf(error: unknown, name: 'title' | 'message') {
  const value = (error as { [name]?: unknown } | null | undefined)?.[name as never]
  // An empty text counts as missing, so that the caller's fallback applies.
  return value ? String(value) : undefined
}
