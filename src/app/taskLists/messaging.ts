import type { TaskLists } from '#/app/taskLists/order'
import { notificationSagas } from '#/messaging/notifications/tasks'
import { messageSagas } from '#/messaging/tasks'

export const messagingTaskLists = {
  messaging: messageSagas,
  notifications: notificationSagas,
} satisfies TaskLists
