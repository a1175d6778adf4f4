import type { AppStore } from '#/app/createAppStore'
import { rootSaga } from '#/app/rootSaga'
import { createTaskRunner } from '#/core/store/taskRunner'

/** Starts all task lists, then passes them the actions dispatched since the app started. */
export async function runTasks({ store, actions, persistence }: AppStore) {
  const tasks = createTaskRunner(store, persistence.flush)
  await tasks.run(rootSaga).toPromise()
  tasks.listenTo(actions)
}
