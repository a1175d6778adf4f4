import type { AppStore } from '#/app/createAppStore'
import { rootSaga } from '#/app/rootSaga'
import { commonActions } from '#/core/common/actions'
import { createTaskRunner } from '#/core/store/taskRunner'
import { network } from '#/platform/network'

/** Starts all task lists, then passes them the actions dispatched since the app started. */
export async function runTasks({ store, actions, persistence }: AppStore) {
  const tasks = createTaskRunner(store, persistence.flush)
  // Before the buffered requests run: those that fail offline would show toasts until the first probe.
  const state = await network.read().catch(() => undefined)
  if (state?.type === 'none') store.dispatch({ type: commonActions.OFFLINE })
  await tasks.run(rootSaga).toPromise()
  tasks.listenTo(actions)
}
