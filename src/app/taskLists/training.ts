import type { TaskLists } from '#/app/taskLists/order'
import { otherLinksSagas } from '#/training/otherLinks/tasks'

export const trainingTaskLists = {
  otherLinks: otherLinksSagas,
} satisfies TaskLists
