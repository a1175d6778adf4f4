import type { Middleware } from 'redux'
import type { Action } from '#/core/requests/requestType'

type Listener = (action: Action) => void

/** Passes every action to one listener; buffers them until it subscribes. */
export class ActionStream {
  private readonly buffer: Action[] = []
  private listener: Listener = (action) => void this.buffer.push(action)

  readonly middleware: Middleware = () => (next) => (action) => {
    const result = next(action)
    this.listener(action as Action)
    return result
  }

  listen(listener: Listener) {
    this.listener = listener
    for (const action of this.buffer.splice(0)) listener(action)
  }
}
