export { authSagas as authentication } from '#/auth/tasks/authSagas'
