import type { TaskLists } from '#/app/taskLists/order'
import { mediaSagas } from '#/profile/media/tasks'
import { userSagas } from '#/profile/tasks/userSagas'

export const profileTaskLists = {
  avatar: mediaSagas,
  userProfile: userSagas,
} satisfies TaskLists
