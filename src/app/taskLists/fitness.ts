import type { TaskLists } from '#/app/taskLists/order'

export const fitnessTaskLists = {
  // Nothing here is built yet.
} satisfies TaskLists
