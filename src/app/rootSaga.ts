import { call, delay, put, spawn } from 'typed-redux-saga'
import { taskLists } from '#/app/taskLists'
import type { TaskList } from '#/app/taskLists/order'
import { addError } from '#/core/common/actions'
import { reporter } from '#/core/reporting/reporter'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { now } from '#/core/time'

const ROOT_FAILURE = 'ROOT_FAILURE'

/** Only a list that ran at least this long before it crashed is restarted, in milliseconds. */
const MIN_UPTIME_MS = 1000

/** Touches wait while task lists start, so that there is a pause after this time, in milliseconds. */
const STEP_MS = 8

/** Starts all task lists, and ends once they run. */
export function* rootSaga(lists: Iterable<TaskList> = taskLists()): SagaGenerator {
  let stepStart = now()
  for (const list of lists) {
    yield* spawn(restartOnCrash, list)
    if (now() - stepStart < STEP_MS) continue
    yield* delay(0)
    stepStart = now()
  }
}

/** Restarts a list that crashes, unless it crashes at once. Other lists are not affected. */
function* restartOnCrash(list: TaskList): SagaGenerator {
  while (true) {
    const start = now()
    try {
      return yield* call(list)
    } catch (error) {
      reporter.captureException(error)
      if (now() - start < MIN_UPTIME_MS) {
        yield* put(addError({ id: ROOT_FAILURE, global: true, error }))
        yield* put({ type: ROOT_FAILURE, error })
        return
      }
    }
    yield* delay(0)
  }
}
