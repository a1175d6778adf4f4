import { requestType } from '#/core/requests/requestType'
import type {
  EventTypeOption,
  Lead,
  ReferralListItem,
  ReferralStats,
  WeightStandard,
} from '#/leads/records'

type LeadFields = Partial<Omit<Lead, 'id' | 'fastTrack'>>

type Sms = LeadFields & { phoneNumber: string; fastTrack?: boolean }

export const referralActions = {
  CREATE_LEAD: requestType<{ fastTrack: boolean; data?: LeadFields }, { lead: Lead }>(
    'CREATE_LEAD',
  ),
  /** Has a link to the lead form texted to a number; answers with what it was given. */
  SEND_MESSAGE_VIA_SMS: requestType<Sms, Sms>('SEND_MESSAGE_VIA_SMS'),
  GET_REFERRAL_STATS: requestType<undefined, { stats: ReferralStats }>('GET_REFERRAL_STATS'),
  GET_REFERRALS: requestType<
    undefined,
    { referrals: readonly ReferralListItem[]; weightStandards?: readonly WeightStandard[] }
  >('GET_REFERRALS'),
  GET_SECONDARY_SOURCES: requestType<undefined, readonly EventTypeOption[]>(
    'GET_SECONDARY_SOURCES',
  ),
  /** Saves a captured picture, whose file `qrUri` names, to the photo library. */
  SAVE_QR_IMAGE: requestType<{ qrUri: string; fileName: string }>('SAVE_QR_IMAGE'),
}
