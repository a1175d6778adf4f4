export { user } from '#/profile/slice'
