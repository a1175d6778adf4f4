export { careers } from '#/careers/slice'
