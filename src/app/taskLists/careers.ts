export { careerSagas as careers } from '#/careers/tasks'
