export { notification } from '#/messaging/notifications/slice'
export { message } from '#/messaging/slice'
