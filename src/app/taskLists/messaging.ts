export { notificationSagas as notifications } from '#/messaging/notifications/tasks'
export { messageSagas as messaging } from '#/messaging/tasks/messageSagas'
