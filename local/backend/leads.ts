import { get } from '../server/endpoint.ts'
import { records } from '../store/records.ts'
import { signedIn } from './callers.ts'

export interface Lead {
  fastTrack: boolean
  contactType?: 'SMS' | 'QR'
  hidden?: boolean
  firstName?: string
  lastName?: string
  email?: string
  phoneNumber?: string
  createdAt: string
  updatedAt: string
}

export interface Referral {
  completed: boolean
  firstName: string
  lastName: string
  email: string
  phoneNumber: string
  createdAt: string
  updatedAt: string
}

export const LEAD = 'lead_'
export const REFERRAL = 'referral_'

/** Leads and referrals are known by an id of their own; the owner is the recruiter. */
const asListed = <T extends { id: string; sort: string }>(record: T, prefix: string) => ({
  ...record,
  id: record.sort.slice(prefix.length),
  userId: record.id,
})

export const leadEndpoints = [
  get('/lead/referrals/stats', signedIn, ({ caller }) => {
    const leads = records.list<Lead>(caller.id, LEAD)
    return {
      lrcSmsLeadCount: leads.filter((lead) => !lead.fastTrack && lead.contactType === 'SMS').length,
      lrcReferralCount: records.list(caller.id, REFERRAL).length,
      fastTrackLeadCount: leads.filter((lead) => lead.fastTrack).length,
    }
  }),

  get('/lead/referrals', signedIn, ({ caller, query }) =>
    records
      .list<Referral>(caller.id, REFERRAL)
      .filter((referral) => isAsked(query, 'completed', referral.completed))
      .map((referral) => asListed(referral, REFERRAL)),
  ),

  get('/lead/leads', signedIn, ({ caller, query }) =>
    records
      .list<Lead>(caller.id, LEAD)
      .filter((lead) => isAsked(query, 'fastTrack', lead.fastTrack))
      .filter((lead) => isAsked(query, 'hidden', lead.hidden === true))
      .map((lead) => asListed(lead, LEAD)),
  ),
]

const isAsked = (query: URLSearchParams, key: string, value: boolean) =>
  !query.has(key) || query.get(key) === String(value)
