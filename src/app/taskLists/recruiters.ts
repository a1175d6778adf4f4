import type { TaskLists } from '#/app/taskLists/order'
import { connectionSagas } from '#/recruiters/connections/tasks'

export const recruiterTaskLists = {
  connections: connectionSagas,
} satisfies TaskLists
