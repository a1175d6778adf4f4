/*
 * Starts the task groups of the training feature one after another. Each yield* has to return
 * before the next group starts, so a group may register its tasks here but must not wait for
 * requests itself.
 */
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { programTrainingSagas } from '#/training/programTraining/tasks'
import { trainingCalendarSagas } from '#/training/tasks/calendar'
import { trainingContentSagas } from '#/training/tasks/content'
import { progressSagas } from '#/training/tasks/progress'
import { ptScoreSagas } from '#/training/tasks/ptScore'
import { studySagas } from '#/training/tasks/study'

export function* awaitingTrainingSagas(): SagaGenerator {
  yield* progressSagas()
  yield* ptScoreSagas()
  yield* trainingContentSagas()
  yield* studySagas()
  yield* trainingCalendarSagas()
  yield* programTrainingSagas()
}
