export { event } from '#/home/events/slice'
