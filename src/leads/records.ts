import type * as api from '#/core/api/operations/leads'
import type { eventType, weightStandard } from '#/core/cms/operations/leads'

export type ReferralStats = ReturnType<typeof api.referralStats>
export type Lead = ReturnType<typeof api.lead>
export type Referral = ReturnType<typeof api.referral>
export type WeightStandard = ReturnType<typeof weightStandard>
export type EventTypeOption = ReturnType<typeof eventType>

export type LeadItem = Lead & { type: 'LEAD' }
/** `weightOverMax` is what exceeds the weight standard, in pounds. */
export type ReferralItem = Referral & { type: 'REFERRAL'; weightOverMax?: number }
export type ReferralListItem = LeadItem | ReferralItem

/** The personal data of one referral. */
export type PiiData = ReturnType<typeof api.piiData> & { referralId: string }

/** `processType` of a lead that a student recruiter has created. */
export const PROCESS_TYPES = { STUDENT_RECRUITER: 'TALLUX-TF_STUDENT_RECRUITER' } as const

export interface ReferralFilters {
  /** Only prospects in the fast track. */
  talluxTf: boolean
  /** Lowest and highest age, in years. */
  age: readonly [number, number]
  assignedToMe: boolean
  /** Only prospects outside the fast track. */
  lrc: boolean
  /** Only prospects within the weight standard for their height. */
  weightStandards: boolean
}

export const referralInitialFilters: ReferralFilters = {
  talluxTf: false,
  age: [16, 39],
  assignedToMe: false,
  lrc: false,
  weightStandards: false,
}

/** Ids of the forms that sagas read or restart. */
export const REFERRAL_LOG_FORM = 'REFERRAL_LOG_FORM'
export const REFERRAL_LOG_FILTERS = 'REFERRAL_LOG_FILTERS'
export const RECRUITER_FORM = 'recruiterForm'
