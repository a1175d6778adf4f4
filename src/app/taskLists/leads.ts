import type { TaskLists } from '#/app/taskLists/order'
import { referralSagas } from '#/leads/tasks'

export const leadTaskLists = {
  leads: referralSagas,
} satisfies TaskLists
