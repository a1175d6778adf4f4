import type { TaskLists } from '#/app/taskLists/order'
import { eventSagas } from '#/home/events/tasks'

export const homeTaskLists = {
  events: eventSagas,
} satisfies TaskLists
