import type { AppStore } from '#/app/createAppStore'
import { rootSaga } from '#/app/rootSaga'
import { createTaskRunner } from '#/core/store/taskRunner'

/** Starts everything that goes on beside the screens, and hands it what was asked for until now. */
export function runTasks({ store, actions, persistence }: AppStore) {
  const tasks = createTaskRunner(store, persistence.flush)
  tasks.run(rootSaga)
  tasks.listenTo(actions)
}
