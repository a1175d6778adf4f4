import { requestType } from '#/core/requests/requestType'
import type { ReferralStats } from '#/leads/records'

export const referralActions = {
  GET_REFERRAL_STATS: requestType<undefined, { stats: ReferralStats }>('GET_REFERRAL_STATS'),
}
