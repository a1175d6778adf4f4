import type { Task as Running, Saga } from 'redux-saga'
import { auth } from '#/core/auth/slice'
import { common } from '#/core/common/slice'
import { offlineQueue } from '#/core/offline/slice'
import type { Action } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { createStore } from '#/core/store/createStore'
import type { Slices } from '#/core/store/rootReducer'
import { createTaskRunner } from '#/core/store/taskRunner'

const running: Running[] = []

// Some task lists never end by themselves, and would keep the test run from ending.
afterEach(() => {
  for (const task of running.splice(0)) task.cancel()
})

/**
 * A store with the slices that request tasks need and those given, in which the given task lists
 * run. `actions` holds every action since, oldest first.
 */
export function startStore(
  slices: Partial<Slices> = {},
  ...taskLists: (() => SagaGenerator<unknown>)[]
) {
  const actions: Action[] = []
  const log = (state: null | undefined, action: Action) => {
    actions.push(action)
    return state ?? null
  }
  const { store, actions: all } = createStore({ auth, common, offlineQueue, ...slices, ...{ log } })
  const tasks = createTaskRunner(store)
  actions.length = 0
  for (const list of taskLists) running.push(tasks.run(list as Saga))
  tasks.listenTo(all)
  return {
    store,
    actions,
    /** Runs a task to its end and gives its result, or throws its failure. */
    async run<T>(task: () => SagaGenerator<T>): Promise<T> {
      const result = await tasks.run(attempt<T>, task).toPromise<Result<T>>()
      if ('failure' in result) throw result.failure
      return result.value
    },
  }
}

type Result<T> = { value: T } | { failure: unknown }

/** A failure that leaves a store's outermost task would be printed as well. */
function* attempt<T>(task: () => SagaGenerator<T>): SagaGenerator<Result<T>> {
  try {
    return { value: yield* task() }
  } catch (failure) {
    return { failure }
  }
}
