import type { referralStats } from '#/core/api/operations/leads'

export type ReferralStats = ReturnType<typeof referralStats>
