import { call, delay, put, spawn } from 'typed-redux-saga'
import { type TaskList, taskLists } from '#/app/taskLists'
import { addError } from '#/core/common/actions'
import { reporter } from '#/core/reporting/reporter'
import type { Task } from '#/core/requests/Task'
import { now } from '#/core/time'

const ROOT_FAILURE = 'ROOT_FAILURE'

/** A list that ran this long before it failed is started again, in milliseconds. */
const SOUND = 1000

/** Starts all work that goes on beside the screens. */
export function* rootSaga(lists: Readonly<Record<string, unknown>> = taskLists): Task {
  for (const list of Object.values(lists))
    if (typeof list === 'function') yield* spawn(keep, list as TaskList)
}

/** Runs a list on its own: its failure stops no other, and costs the list itself one task only. */
function* keep(list: TaskList): Task {
  while (true) {
    const start = now()
    try {
      return yield* call(list)
    } catch (error) {
      reporter.captureException(error)
      if (now() - start < SOUND) {
        yield* put(addError({ id: ROOT_FAILURE, global: true, error }))
        yield* put({ type: ROOT_FAILURE, error })
        return
      }
    }
    yield* delay(0)
  }
}
