import { type AuthGuard, get } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { records } from '../store/records.ts'
import { type Caller, signedIn } from './callers.ts'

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

/** Somebody who asks for their own, whose id may come along. */
const owner: AuthGuard<Caller> = (visit) => {
  const caller = signedIn(visit)
  const asked = visit.query.get('userId') ?? visit.query.get('id') ?? caller.id
  if (asked !== caller.id) throw new HttpError(403, 'This record belongs to another user')
  return caller
}

export const leadEndpoints = [
  get('/lead/referrals/stats', owner, ({ caller }) => {
    const leads = records.list<Lead>(caller.id, LEAD)
    return {
      lrcSmsLeadCount: leads.filter((lead) => !lead.fastTrack && lead.contactType === 'SMS').length,
      lrcReferralCount: records.list(caller.id, REFERRAL).length,
      fastTrackLeadCount: leads.filter((lead) => lead.fastTrack).length,
    }
  }),

  get('/lead/referrals', owner, ({ caller, query }) =>
    records
      .list<Referral>(caller.id, REFERRAL)
      .filter((referral) => isAsked(query, 'completed', referral.completed))
      .map((referral) => asListed(referral, REFERRAL)),
  ),

  get('/lead/leads', owner, ({ caller, query }) =>
    records
      .list<Lead>(caller.id, LEAD)
      .filter((lead) => isAsked(query, 'fastTrack', lead.fastTrack))
      .filter((lead) => isAsked(query, 'hidden', lead.hidden === true))
      .map((lead) => asListed(lead, LEAD)),
  ),
]

const isAsked = (query: URLSearchParams, key: string, value: boolean) =>
  !query.has(key) || query.get(key) === String(value)
