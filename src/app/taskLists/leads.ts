export { referralSagas as leads } from '#/leads/tasks'
