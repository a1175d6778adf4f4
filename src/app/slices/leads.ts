export { referral } from '#/leads/slice'
