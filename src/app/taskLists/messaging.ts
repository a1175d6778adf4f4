export { notificationSagas as notifications } from '#/messaging/notifications/tasks'
export { chatSagas as messaging } from '#/messaging/tasks/chatSagas'
