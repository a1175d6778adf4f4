export { eventSagas as events } from '#/home/events/tasks'
