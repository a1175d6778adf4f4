import type { TaskLists } from '#/app/taskLists/order'
import { authSagas } from '#/auth/tasks/authSagas'

export const authTaskLists = {
  authentication: authSagas,
} satisfies TaskLists
