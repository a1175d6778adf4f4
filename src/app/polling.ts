import { delay, fork, select } from 'typed-redux-saga'
import { config } from '#/core/config/config'
import { reporter } from '#/core/reporting/reporter'
import { isAuthTokenValid } from '#/core/requests/AsyncSaga'
import { noLoadingOverlay } from '#/core/requests/request'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { notificationActions } from '#/messaging/notifications/requests'
import { type MessageType, messageActions } from '#/messaging/requests'
import { selectCurrentId, selectCurrentType } from '#/messaging/selectors'
import { lifecycle } from '#/platform/lifecycle'
import { userConnectionActions } from '#/recruiters/connections/requests'

interface OpenChat {
  id: string
  type: MessageType
}

const { short, long } = config.polling
const isActive = () => lifecycle.state() === 'active'

/** Polls for a signed-in user while the app is in the foreground. */
function* pollForUser(load: () => SagaGenerator<unknown>): SagaGenerator {
  while (true) {
    yield* delay(long)
    if (!isActive() || !(yield* isAuthTokenValid())) continue
    try {
      yield* load()
    } catch (error) {
      console.warn('polling error', error)
      reporter.captureException(error)
    }
  }
}

/** Polls for the open chat; a failure doubles the interval. */
function* pollWithChat(
  interval: number,
  load: (chat: OpenChat) => SagaGenerator<unknown>,
): SagaGenerator {
  while (true) {
    yield* delay(interval)
    const id = yield* select(selectCurrentId)
    const type = yield* select(selectCurrentType)
    if (!isActive() || !id || !type) continue
    try {
      yield* load({ id, type })
    } catch {
      yield* delay(interval)
    }
  }
}

export function* pollingSagas(): SagaGenerator {
  yield* fork(pollForUser, () =>
    runAsyncSaga(messageActions.GET_LATEST_MESSAGES, undefined, noLoadingOverlay),
  )
  yield* fork(pollForUser, () =>
    runAsyncSaga(userConnectionActions.GET_CONNECTIONS, undefined, noLoadingOverlay),
  )
  yield* fork(pollWithChat, short, (chat: OpenChat) =>
    runAsyncSaga(messageActions.GET_CHAT_POLLING, chat, noLoadingOverlay),
  )
  yield* fork(pollWithChat, long, () =>
    runAsyncSaga(notificationActions.GET_NOTIFICATIONS, { initial: false }, noLoadingOverlay),
  )
}
