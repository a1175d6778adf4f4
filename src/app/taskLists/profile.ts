export { mediaSagas as avatar } from '#/profile/media/tasks'
export { userSagas as userProfile } from '#/profile/tasks/userSagas'
