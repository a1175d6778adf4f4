import { actionType, requestType } from '#/core/requests/requestType'
import type {
  EventTypeOption,
  Lead,
  PiiData,
  ReferralFilters,
  ReferralListItem,
  ReferralStats,
  WeightStandard,
} from '#/leads/records'

export type LeadFields = Partial<Omit<Lead, 'id' | 'userId' | 'fastTrack'>>

type FormLink = LeadFields & { phoneNumber: string; fastTrack?: boolean }

export const referralActions = {
  /** `fastTrack` false creates the lead of the user's own application link, once. */
  CREATE_LEAD: requestType<{ fastTrack: boolean; data?: LeadFields }, { lead: Lead }>(
    'CREATE_LEAD',
  ),
  /** Creates the fast-track lead that a recruiter has typed. */
  SUBMIT_LEAD: requestType<LeadFields>('SUBMIT_LEAD'),
  /** Creates the lead of a custom application link and opens the page that shows its QR code. */
  CREATE_QR: requestType<{ secondarySource?: string; notes?: string }, Lead>('CREATE_QR'),
  /** Creates a lead and has the backend text it the link to the lead form. */
  SEND_MESSAGE_VIA_SMS: requestType<FormLink, FormLink>('SEND_MESSAGE_VIA_SMS'),
  SEND_MESSAGES_VIA_SMS: requestType<
    Omit<FormLink, 'phoneNumber'> & { phoneNumbers: readonly string[] }
  >('SEND_MESSAGES_VIA_SMS'),
  GET_REFERRAL_STATS: requestType<undefined, { stats: ReferralStats }>('GET_REFERRAL_STATS'),
  GET_REFERRALS: requestType<
    undefined,
    {
      referrals: readonly ReferralListItem[]
      weightStandards?: readonly WeightStandard[]
      /** In epoch milliseconds: leads that were created later can be missing. */
      readAt?: number
    }
  >('GET_REFERRALS'),
  HIDE_REFERRAL: requestType<{ id: string }, { id: string }>('HIDE_REFERRAL_DATA'),
  HIDE_LEAD: requestType<{ id: string }, { id: string }>('HIDE_LEAD'),
  /** Applies the values of the filter form. */
  SET_REFERRAL_LOG_FILTERS: requestType<undefined, { filters: ReferralFilters }>(
    'SET_REFERRAL_LOG_FILTERS',
  ),
  RESET_FILTERS: requestType('RESET_FILTERS'),
  GET_PII_DATA: requestType<{ referralId: string }, { piiData: PiiData }>('GET_PII_DATA'),
  GET_SECONDARY_SOURCES: requestType<undefined, readonly EventTypeOption[]>(
    'GET_SECONDARY_SOURCES',
  ),
  /** Saves a captured picture, whose file `qrUri` names, to the photo library. */
  SAVE_QR_IMAGE: requestType<{ qrUri: string; fileName: string }>('SAVE_QR_IMAGE'),

  /** Forgets the last fast-track lead. */
  RESET_LEADS: actionType('RESET_LEADS'),
  ALLOW_OFFLINE_MODE: actionType<{ allowOfflineMode: boolean }>('REFERRALS_ALLOW_OFFLINE_MODE'),
  REFERRAL_LOG_SEARCH: actionType<{ searchText: string | null }>('REFERRAL_LOG_SEARCH'),
  SET_DEFAULT_LEAD_TYPE: actionType<{ leadType: string }>('SET_DEFAULT_LEAD_TYPE'),
  /** `readAt` is that of the list which the user sees; without it, all leads up to now count as seen. */
  LEADS_LIST_LAST_VIEWED: actionType<{ readAt?: number }>('LEADS_LIST_LAST_VIEWED'),
}
