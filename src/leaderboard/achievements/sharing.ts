/*
 * Listens for shared content and sends a separate check for each loaded achievement that counts
 * sharing of that kind. The content's id goes along as the data for the backend.
 */
import { all, select, takeEvery } from 'typed-redux-saga'
import { reporter } from '#/core/reporting/reporter'
import type { Action } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { contentShared, type SharedContent } from '#/core/sharing/requests'
import { achievementActions, selectAchievements } from '#/leaderboard/achievements/slice'

/** Counts what was shared towards the achievements for sharing things of its kind. */
function* countShare({
  content: { id, shareContentType },
}: Action<{ content: SharedContent }>): SagaGenerator {
  const achievements = (yield* select(selectAchievements)).filter(
    ({ category, details }) =>
      category === 'share' && details?.shareContentType === shareContentType,
  )
  try {
    // The checks run side by side. If no achievement matches, the list is empty and this ends at
    // once.
    yield* all(
      achievements.map(({ name }) =>
        runAsyncSaga(achievementActions.CHECK_USER_ACHIEVEMENTS, {
          achievements: [{ name }],
          achievementData: id,
        }),
      ),
    )
  } catch (error) {
    // An error that escaped from here would also end the `takeEvery` watcher, and later shares
    // would no longer be counted.
    reporter.captureException(error)
  }
}

export function* sharedContentSagas(): SagaGenerator {
  yield* takeEvery(contentShared, countShare)
}
