import type { Middleware } from 'redux'
import type { Action } from '#/core/requests/requestType'

type Hear = (action: Action) => void

/** Tells one listener of every action that the store has taken, also of those from before it came. */
export class ActionStream {
  private readonly missed: Action[] = []
  private hear: Hear = (action) => void this.missed.push(action)

  readonly middleware: Middleware = () => (next) => (action) => {
    const answer = next(action)
    this.hear(action as Action)
    return answer
  }

  listen(hear: Hear) {
    this.hear = hear
    for (const action of this.missed.splice(0)) hear(action)
  }
}
