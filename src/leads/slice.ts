import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { ReferralStats } from '#/leads/records'
import { referralActions } from '#/leads/requests'

interface ReferralFields {
  stats: ReferralStats | null
}

export type ReferralState = RecordOf<ReferralFields>

declare module '#/core/store/state' {
  interface RootState {
    referral: ReferralState
  }
}

export const ReferralState = Record<ReferralFields>({ stats: null })

export const referral = slice(ReferralState(), (on) => {
  on(referralActions.GET_REFERRAL_STATS, (state, { stats }) => state.set('stats', stats))
})
