/*
 * Keeps a recruiter's leads and referrals, each as a record under the recruiter's id with a
 * prefixed sort key. A guard settles who is calling and a field check shapes the body; then `own`
 * fetches a single record, or `create` adds a lead, and `update` writes changes back. asListed
 * turns stored records into answers, where `id` no longer means the recruiter but the lead or
 * referral itself. Messages to leads go through the outbox.
 */
import {
  type Check,
  fields,
  filled,
  flag,
  nullable,
  oneOf,
  optional,
  text,
} from '../server/check.ts'
import { type AuthGuard, get, post, put } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { type Keyed, records, timeKey } from '../store/records.ts'
import { tidyEmail } from './accounts.ts'
import { type Caller, self, signedIn } from './callers.ts'
import { email } from './checks.ts'
import { send } from './outbox.ts'

interface Prospect {
  fastTrack?: boolean
  firstName?: string
  lastName?: string
  email?: string
  phoneNumber?: string
  secondarySource?: string
  leadType?: string | null
  recruitAssignedToMe?: boolean
  age?: number
  dateOfBirth?: string
  /** Inches and pounds. */
  height?: number
  weight?: number
  /** The event of the recruiting system at which they were met. */
  talluxEventId?: string
  createdAt: string
  updatedAt: string
}

export interface Lead extends Prospect {
  contactType?: 'SMS' | 'QR'
  hidden?: boolean
  recruiterComponent?: string | null
  zipCode?: string
  notes?: string
  processType?: string
  /**
   * Only fast-track leads begin with the two statuses, both as NOT_SENT; sendLink moves the one
   * that belongs to its form to SENT_TO_LEAD.
   */
  rx2pStatus?: 'NOT_SENT' | 'SENT_TO_LEAD' | 'ACCEPTED'
  prescreeningStatus?: 'NOT_SENT' | 'SENT_TO_LEAD' | 'COMPLETED' | 'EXPIRED'
}

export interface Referral extends Prospect {
  completed: boolean
  leadId?: string
  middleName?: string
  armedServices?: boolean
  contactByValdren?: boolean
  contactByGarrowan?: boolean
  contactByTheReserve?: boolean
  preferredMethodOfContact?: 'phone' | 'email' | 'text'
}

/**
 * Stored as a record of its own under PERSONAL_DATA plus the id of the referral, so that lists of
 * referrals do not carry it.
 */
export interface PersonalData {
  dateOfBirth: string
  citizenship: string
  address: string
  city: string
  state: string
  zipCode: string
  educationLevel: string
}

/** An event in the recruiter's calendar of the recruiting system. */
export interface CalendarEvent {
  title: string
  address?: string
  description?: string
  startTime: number
  endTime: number
}

/**
 * A sort key is the prefix followed by the id: `lead_` and `abc` give `lead_abc`, and cutting off
 * the length of the prefix gives `abc` back. Changing a prefix would orphan the records stored
 * under it.
 */
export const LEAD = 'lead_'
export const REFERRAL = 'referral_'
export const PERSONAL_DATA = 'prospectData_'
export const CALENDAR_EVENT = 'calendarEvent_'

/** Leads and referrals are known by an id of their own; the owner is the recruiter. */
const asListed = <T extends object>(record: Keyed<T>, prefix: string) => ({
  ...record,
  id: record.sort.slice(prefix.length),
  userId: record.id,
})

/** Somebody who asks for their own, whose id may come along. */
const owner: AuthGuard<Caller> = (visit) => {
  const caller = signedIn(visit)
  const sent = (visit.body as { userId?: unknown } | undefined)?.userId
  // The first id present counts, in the order query `userId`, query `id`, body `userId`. With none
  // of them the caller is meant. An empty `?userId=` is still present, so it does not fall back to
  // the caller but ends in the 403.
  const asked = visit.query.get('userId') ?? visit.query.get('id') ?? sent ?? caller.id
  if (asked !== caller.id) throw new HttpError(403, 'This record belongs to another user')
  return caller
}

/**
 * Looks under the caller's id alone, so the id of another recruiter's record gives the same 404 as
 * an id that does not exist.
 */
function own<T extends object>({ id: ownerId }: Caller, prefix: string, id: string): Keyed<T> {
  const record = records.get<T>(ownerId, prefix + id)
  if (!record) throw new HttpError(404, 'There is no such lead')
  return record
}

/**
 * Builds a check that first applies text() and then the shape. The shape must be anchored with ^
 * and $, as `test` is content with a match anywhere, and must not have the g flag, which would
 * carry a position from one call to the next.
 */
const pattern =
  (shape: RegExp, need: string): Check<string> =>
  (value, name) => {
    const given = text()(value, name)
    if (!shape.test(given)) throw new HttpError(400, `${name} must be ${need}`)
    return given
  }

const leadFields = fields({
  fastTrack: optional(flag),
  contactType: optional(oneOf('SMS', 'QR')),
  recruiterComponent: optional(nullable(text())),
  recruitAssignedToMe: optional(flag),
  secondarySource: optional(text()),
  leadType: optional(nullable(text())),
  firstName: optional(text()),
  lastName: optional(text()),
  email: optional(email),
  phoneNumber: optional(pattern(/^\d{10}$/, 'ten digits')),
  zipCode: optional(pattern(/^\d{5}$/, 'five digits')),
  dateOfBirth: optional(text()),
  notes: optional(text(400)),
})

type NewLead = Omit<Lead, 'createdAt' | 'updatedAt'>

function create({ id, user }: Caller, fresh: NewLead) {
  if (fresh.email) {
    // Both sides are tidied for the comparison only; the lead keeps the address as it was given.
    // Other recruiters may have a lead with the same address, since only the caller's own are
    // searched.
    const address = tidyEmail(fresh.email)
    const isTaken = records
      .list<Lead>(id, LEAD)
      .some((lead) => lead.email && tidyEmail(lead.email) === address)
    if (isTaken) throw new HttpError(409, 'A lead with this email address exists')
  }
  const createdAt = new Date().toISOString()
  const prospect = fresh.fastTrack
    ? { rx2pStatus: 'NOT_SENT', prescreeningStatus: 'NOT_SENT', ...processOf(user.roles) }
    : {}
  // Later spreads win: given fields override the fast-track defaults, and the timestamps override
  // both. A new lead has equal createdAt and updatedAt.
  const lead = { ...prospect, ...fresh, createdAt, updatedAt: createdAt }
  return asListed(records.put(id, LEAD + timeKey(), lead), LEAD)
}

const processOf = (roles: readonly string[]) =>
  roles.includes('role_studentrecruiter') ? { processType: 'TALLUX-TF_STUDENT_RECRUITER' } : {}

/**
 * Writes the whole record back, so `change` needs just the fields that differ, and createdAt
 * survives. The record must come straight from the store: after asListed its `id` is no longer the
 * owner, and this would write under the wrong key.
 */
const update = <T extends object>(record: Keyed<T>, change: Partial<T>) => {
  const updatedAt = new Date().toISOString()
  records.put(record.id, record.sort, { ...record, ...change, updatedAt })
}

const byId = fields({ id: filled() })

/** Mails a lead the link to a form, and notes that it was sent. */
const sendLink = (subject: string, change: Partial<Lead>) => (caller: Caller, id: string) => {
  const lead = own<Lead>(caller, LEAD, id)
  if (!lead.email) throw new HttpError(400, 'This lead has no email address')
  // The status changes after `send` has returned, so a letter that fails with an error leaves the
  // lead as it was.
  send({ kind: 'email', to: lead.email, subject, text: `Open your link: /site/lead/${id}` })
  update(lead, change)
}

const sendTraining = sendLink('Your training link', { rx2pStatus: 'SENT_TO_LEAD' })
const sendPrescreening = sendLink('Your prescreening', { prescreeningStatus: 'SENT_TO_LEAD' })

export const leadEndpoints = [
  get('/lead/referrals/stats', owner, ({ caller }) => {
    // A fast-track lead counts as such even when it came by SMS. One plain SMS lead, one
    // fast-track SMS lead and one plain QR lead give an SMS count of 1 and a fast-track count of
    // 1; the QR lead is in neither.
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

  put(
    '/lead/referrals/:id/setCompleted',
    signedIn,
    fields({ completed: flag }),
    ({ caller, path, body }) => update(own<Referral>(caller, REFERRAL, path.id), body),
  ),

  get('/lead/referrals/:id/piiData', signedIn, ({ caller, path }) => {
    const { piiAccessToken, piiAccessExpirationDate = '' } = caller.claims
    // A missing or unreadable date parses to NaN, and NaN > now is false, so the negation refuses
    // it. Turned round into `<= Date.now()`, the test would let such a date pass.
    if (!piiAccessToken || !(Date.parse(piiAccessExpirationDate) > Date.now())) {
      throw new HttpError(403, 'This needs a code that was mailed to you')
    }
    // Called for its 404 alone: the personal data is read only once the referral is known to be
    // the caller's.
    own<Referral>(caller, REFERRAL, path.id)
    return records.get<PersonalData>(caller.id, PERSONAL_DATA + path.id)
  }),

  get('/lead/leads', owner, ({ caller, query }) =>
    records
      .list<Lead>(caller.id, LEAD)
      .filter((lead) => isAsked(query, 'fastTrack', lead.fastTrack === true))
      .filter((lead) => isAsked(query, 'hidden', lead.hidden === true))
      .map((lead) => asListed(lead, LEAD)),
  ),

  post('/lead/leads', owner, leadFields, ({ caller, body, origin }) => {
    // This comes before `create`, so a refused request leaves no lead behind.
    const { contactType, phoneNumber } = body
    if (contactType === 'SMS' && !phoneNumber) {
      throw new HttpError(400, 'phoneNumber must be filled in')
    }
    const lead = create(caller, body)
    // The lead exists by now, and a duplicate address has already ended in a 409 without a
    // message. Asking for phoneNumber again narrows its type to a string.
    if (contactType === 'SMS' && phoneNumber) {
      const link = `${origin}/site/referral?id=${lead.id}`
      send({ kind: 'sms', to: phoneNumber, subject: 'Your application', text: link })
    }
    return lead
  }),

  post('/lead/leads/qr', owner, leadFields, ({ caller, body }) =>
    create(caller, { ...body, contactType: 'QR' }),
  ),

  put('/lead/leads/:id', signedIn, fields({ hidden: flag }), ({ caller, path, body }) =>
    update(own<Lead>(caller, LEAD, path.id), body),
  ),

  post('/lead/RX2P', signedIn, byId, ({ caller, body }) => sendTraining(caller, body.id)),
  post('/lead/prescreening', signedIn, byId, ({ caller, body }) =>
    sendPrescreening(caller, body.id),
  ),

  get('/user/users/:id/talluxEvents', self, ({ caller }) =>
    records
      .list<CalendarEvent>(caller.id, CALENDAR_EVENT)
      .map(({ id: _owner, sort, ...event }) => ({
        ...event,
        eventId: sort.slice(CALENDAR_EVENT.length),
      })),
  ),
]

/**
 * Without the key everything passes; with it, the text must be exactly `true` or `false`, so
 * `hidden=1` matches nothing. Leads pass `=== true` as the value, which makes `hidden=false` find
 * those that never had the field.
 */
const isAsked = (query: URLSearchParams, key: string, value: boolean) =>
  !query.has(key) || query.get(key) === String(value)
