import type { TaskLists } from '#/app/taskLists/order'

export const trainingTaskLists = {
  // Nothing here is built yet.
} satisfies TaskLists
