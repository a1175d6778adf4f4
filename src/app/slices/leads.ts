import type { Slices } from '#/core/store/rootReducer'
import { referral } from '#/leads/slice'

export const leadSlices = {
  referral,
} satisfies Partial<Slices>
