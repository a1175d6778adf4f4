import type { TaskLists } from '#/app/taskLists/order'
import { careerSagas } from '#/careers/tasks'

export const careerTaskLists = {
  careers: careerSagas,
} satisfies TaskLists
