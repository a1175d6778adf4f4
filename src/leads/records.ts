import type { referralStats } from '#/core/api/operations/leads'

export type ReferralStats = ReturnType<typeof referralStats>

/** A prospect that a recruiter has entered, or sent a form to. */
export interface Lead {
  id: string
  /** Sent to the fast track of the recruiting system. */
  fastTrack?: boolean
  contactType?: string
  firstName?: string
  lastName?: string
  email?: string
  phoneNumber?: string
  recruiterComponent?: string
  leadType?: string
  secondarySource?: string
  talluxEventId?: string
  notes?: string
  createdAt?: string
  updatedAt?: string
}

/** A prospect's own answers to the public form. */
export interface Referral extends Omit<Lead, 'contactType' | 'notes'> {
  leadId?: string
  age?: number
  dateOfBirth?: string
  /** Inches. */
  height?: number
  /** Pounds. */
  weight?: number
}

export type ReferralListItem =
  | (Lead & { type: 'LEAD' })
  /** `weightOverMax` is what exceeds the standard, in pounds. */
  | (Referral & { type: 'REFERRAL'; weightOverMax?: number })

/** The most that one may weigh at a height, in pounds and inches. */
export interface WeightStandard {
  height: number
  maxWeight: number
}

export interface EventTypeOption {
  label: string
  value: string
}
