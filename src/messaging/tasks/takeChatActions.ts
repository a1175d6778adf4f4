import type { Task } from 'redux-saga'
import { cancel, fork, join, race, take } from 'typed-redux-saga'
import type { AsyncSaga } from '#/core/requests/AsyncSaga'
import type { RequestAction } from '#/core/requests/request'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

interface ChatParams {
  id: string
  initial?: boolean
}

type ChatRequest<P> = RequestAction<P>

/**
 * Runs the requests of a chat one at a time. One that opens a chat cancels the running one; of the
 * others, the latest waits for it. A run counts as ended with its success, so that the next page loads
 * while the attachments of the last one still do.
 */
export function* takeChatActions<P extends ChatParams, R>({
  REQUEST,
  SUCCESS,
  saga,
}: AsyncSaga<P, R>): SagaGenerator {
  let running: { task: Task; chatId: string } | undefined
  let waiting: ChatRequest<P> | undefined

  while (true) {
    const { action } = yield* race({
      action: take<ChatRequest<P>>([REQUEST, SUCCESS]),
      // Without a success, the end of the run makes way for the next one.
      ...(running && { ended: join(running.task) }),
    })
    let next: ChatRequest<P> | undefined
    if (action?.type === REQUEST) {
      // A request that is repeated after a 401 waits inside the running one, which it replaces.
      if (!running || action.params.initial || action.repeats) next = action
      else {
        drop(waiting)
        waiting = action
      }
    } else {
      running = undefined
      next = waiting
      waiting = undefined
    }
    if (!next) continue
    // The next page of a chat that has been left would be requested with the cursor of the open one.
    if (waiting && waiting.params.id !== next.params.id) {
      drop(waiting)
      waiting = undefined
    }
    if (running) yield* cancel(running.task)
    running = { task: yield* fork(saga, next), chatId: next.params.id }
  }
}

/** Ends the wait of the saga that sent the request. */
const drop = (request: ChatRequest<unknown> | undefined) => request?.run?.settle({ ended: true })
