import type { RootState } from '#/core/store/state'

export const selectReferralStats = (state: RootState) => state.referral.stats
