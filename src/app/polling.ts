import { delay, fork, select } from 'typed-redux-saga'
import { config } from '#/core/config/config'
import { reporter } from '#/core/reporting/reporter'
import { isAuthTokenValid } from '#/core/requests/AsyncSaga'
import { unseen } from '#/core/requests/request'
import { requestType } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { Task } from '#/core/requests/Task'
import type { RootState } from '#/core/store/state'
import { notificationActions } from '#/messaging/notifications/requests'
import { messageActions } from '#/messaging/requests'
import { lifecycle } from '#/platform/lifecycle'
import { userConnectionActions } from '#/recruiters/connections/requests'

interface OpenChat {
  id: string
  type: string
}

// These belong to messaging, which defines them once it is built: until then no chat is ever open.
const GET_CHAT_POLLING = requestType<OpenChat>('GET_CHAT_POLLING')
const selectOpenChat = (_: RootState): OpenChat | undefined => undefined

const { short, long } = config.polling
const isActive = () => lifecycle.state() === 'active'

/** Asks again for what a signed-in user gets, as long as the app is in use. */
function* pollForUser(ask: () => Task<unknown>): Task {
  while (true) {
    yield* delay(long)
    if (!isActive() || !(yield* isAuthTokenValid())) continue
    try {
      yield* ask()
    } catch (error) {
      console.warn('polling error', error)
      reporter.captureException(error)
    }
  }
}

/** Asks again for what belongs to the chat on screen; half as often when it fails. */
function* pollWithChat(interval: number, ask: (chat: OpenChat) => Task<unknown>): Task {
  while (true) {
    yield* delay(interval)
    const chat = yield* select(selectOpenChat)
    if (!isActive() || !chat) continue
    try {
      yield* ask(chat)
    } catch {
      yield* delay(interval)
    }
  }
}

export function* pollingSagas(): Task {
  yield* fork(pollForUser, () =>
    runAsyncSaga(messageActions.GET_LATEST_MESSAGES, undefined, unseen),
  )
  yield* fork(pollForUser, () =>
    runAsyncSaga(userConnectionActions.GET_CONNECTIONS, undefined, unseen),
  )
  yield* fork(pollWithChat, short, (chat: OpenChat) => runAsyncSaga(GET_CHAT_POLLING, chat, unseen))
  yield* fork(pollWithChat, long, () =>
    runAsyncSaga(notificationActions.GET_NOTIFICATIONS, { initial: false }, unseen),
  )
}
