import { delay, fork, select } from 'typed-redux-saga'
import { selectIsOnline } from '#/core/common/selectors'
import { config } from '#/core/config/config'
import { reporter } from '#/core/reporting/reporter'
import { isAuthTokenValid } from '#/core/requests/AsyncSaga'
import { noLoadingOverlay } from '#/core/requests/request'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { notificationActions } from '#/messaging/notifications/requests'
import { type MessageType, messageActions } from '#/messaging/requests'
import {
  selectCurrentId,
  selectCurrentType,
  selectIsLoadingChatMessages,
  selectLastKey,
} from '#/messaging/selectors'
import { lifecycle } from '#/platform/lifecycle'
import { userConnectionActions } from '#/recruiters/connections/requests'

interface OpenChat {
  id: string
  type: MessageType
}

const { short, long } = config.polling
const isActive = () => lifecycle.state() === 'active'

/** In intervals: how long a failing service is left alone at most. */
const MAX_BACKOFF = 16

/** Polls while the app is in the foreground and online; each failure in a row doubles the interval. */
function* poll(
  interval: number,
  load: () => SagaGenerator<unknown>,
  onError?: (error: unknown) => void,
): SagaGenerator {
  let wait = interval
  while (true) {
    yield* delay(wait)
    if (!isActive() || !(yield* select(selectIsOnline))) continue
    try {
      yield* load()
      wait = interval
    } catch (error) {
      onError?.(error)
      wait = Math.min(2 * wait, MAX_BACKOFF * interval)
    }
  }
}

const pollForUser = (load: () => SagaGenerator<unknown>) =>
  poll(
    long,
    function* () {
      if (yield* isAuthTokenValid()) yield* load()
    },
    (error) => {
      console.warn('polling error', error)
      reporter.captureException(error)
    },
  )

const pollWithChat = (interval: number, load: (chat: OpenChat) => SagaGenerator<unknown>) =>
  poll(interval, function* () {
    const id = yield* select(selectCurrentId)
    const type = yield* select(selectCurrentType)
    if (id && type) yield* load({ id, type })
  })

/** Loads what is new in the open chat, or its first page when that has failed before. */
function* pollChat(chat: OpenChat): SagaGenerator {
  const { GET_CHAT, GET_CHAT_POLLING } = messageActions
  if ((yield* select(selectLastKey)) !== null)
    yield* runAsyncSaga(GET_CHAT_POLLING, chat, noLoadingOverlay)
  else if (!(yield* select(selectIsLoadingChatMessages)))
    yield* runAsyncSaga(GET_CHAT, { ...chat, initial: true }, noLoadingOverlay)
}

export function* pollingSagas(): SagaGenerator {
  yield* fork(pollForUser, () =>
    runAsyncSaga(messageActions.GET_LATEST_MESSAGES, undefined, noLoadingOverlay),
  )
  yield* fork(pollForUser, () =>
    runAsyncSaga(userConnectionActions.GET_CONNECTIONS, undefined, noLoadingOverlay),
  )
  yield* fork(pollWithChat, short, pollChat)
  yield* fork(pollWithChat, long, () =>
    runAsyncSaga(notificationActions.GET_NOTIFICATIONS, { initial: false }, noLoadingOverlay),
  )
}
