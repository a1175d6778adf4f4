import { get, post, put } from '#/core/api/backend'
import { all, list, nothing, number, record, recordOf } from '#/core/http/schemas'
import { encoded, type Query } from '#/core/http/url'

/**
 * How a recruiter's links to the lead forms have fared: form links sent by text message, forms that
 * came back by text message or QR code, and fast-track leads.
 */
export const referralStats = recordOf(
  {},
  all(number, 'lrcSmsLeadCount', 'lrcReferralCount', 'fastTrackLeadCount'),
)

export const leads = {
  createLeadForLrc: (referral: object) => post(record, '/lead/referrals', referral),
  getReferrals: (userId: string, filters?: Query) =>
    get(list, '/lead/referrals', { userId, ...filters }),
  setReferralCompleted: (referralId: string, completed: boolean) =>
    put(nothing, encoded`/lead/referrals/${referralId}/setCompleted`, { completed }),
  getReferralStats: (userId: string) => get(referralStats, '/lead/referrals/stats', { id: userId }),
  getReferralPiiData: (referralId: string) =>
    get(record, encoded`/lead/referrals/${referralId}/piiData`),

  createLead: (userId: string, fastTrack: boolean, fields: object) =>
    post(record, '/lead/leads', { userId, fastTrack, ...fields }),
  createQr: (userId: string, fields: object) =>
    post(record, '/lead/leads/qr', { userId, ...fields }),
  getLeads: (userId: string, filters?: Query) => get(list, '/lead/leads', { userId, ...filters }),
  setLeadHidden: (leadId: string, hidden: boolean) =>
    put(nothing, encoded`/lead/leads/${leadId}`, { hidden }),
}
