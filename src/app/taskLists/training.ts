import type { TaskLists } from '#/app/taskLists/order'
import { otherLinksSagas } from '#/training/otherLinks/tasks'
import { awaitingTrainingSagas } from '#/training/tasks'

export const trainingTaskLists = {
  awaitingTraining: awaitingTrainingSagas,
  otherLinks: otherLinksSagas,
} satisfies TaskLists
