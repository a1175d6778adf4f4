import { get, post, put } from '#/core/api/backend'
import {
  all,
  flag,
  listOf,
  nothing,
  number,
  optional,
  recordOf,
  text,
  textOrNumber,
} from '#/core/http/schemas'
import { encoded, type Query } from '#/core/http/url'

/**
 * Statistics of a recruiter's links to the lead forms: form links sent by text message, forms that
 * came back by text message or QR code, and fast-track leads.
 */
export const referralStats = recordOf(
  {},
  all(number, 'lrcSmsLeadCount', 'lrcReferralCount', 'fastTrackLeadCount'),
)

const prospect = {
  ...all(text, 'firstName', 'lastName', 'email', 'phoneNumber'),
  ...all(text, 'secondarySource', 'leadType', 'talluxEventId'),
  /** Sent to the fast track of the recruiting system. */
  fastTrack: flag,
  recruitAssignedToMe: flag,
  /** In years, inches and pounds. */
  ...all(number, 'age', 'height', 'weight'),
  ...all(textOrNumber, 'dateOfBirth', 'createdAt', 'updatedAt'),
}

/** A prospect whom a recruiter has entered, or sent a form to. */
export const lead = recordOf(
  { id: text },
  {
    ...prospect,
    ...all(text, 'userId', 'recruiterComponent', 'zipCode', 'notes'),
    /** "QR" or "SMS": how the prospect gets the link to the form. */
    contactType: text,
    processType: text,
    rx2pStatus: text,
    prescreeningStatus: text,
  },
)

/** A prospect's own answers to the public form. */
export const referral = recordOf(
  { id: text },
  {
    ...prospect,
    /** The lead whose link the prospect used. */
    leadId: text,
    middleName: text,
    /** Has served before. */
    armedServices: flag,
    ...all(flag, 'contactByValdren', 'contactByGarrowan', 'contactByTheReserve'),
    preferredMethodOfContact: text,
  },
)

export const piiData = recordOf(
  {},
  {
    dateOfBirth: textOrNumber,
    ...all(text, 'citizenship', 'address', 'city', 'state', 'zipCode', 'educationLevel'),
  },
)

export const leads = {
  getReferrals: (userId: string, filters?: Query) =>
    get(optional(listOf(referral)), '/lead/referrals', { userId, ...filters }),
  setReferralCompleted: (referralId: string, completed: boolean) =>
    put(nothing, encoded`/lead/referrals/${referralId}/setCompleted`, { completed }),
  getReferralStats: (userId: string) => get(referralStats, '/lead/referrals/stats', { id: userId }),
  getReferralPiiData: (referralId: string) =>
    get(optional(piiData), encoded`/lead/referrals/${referralId}/piiData`),

  createLead: (userId: string, fastTrack: boolean | undefined, fields: object) =>
    post(lead, '/lead/leads', { userId, fastTrack, ...fields }),
  createQr: (userId: string, fields: object) => post(lead, '/lead/leads/qr', { userId, ...fields }),
  getLeads: (userId: string, filters?: Query) =>
    get(optional(listOf(lead)), '/lead/leads', { userId, ...filters }),
  setLeadHidden: (leadId: string, hidden: boolean) =>
    put(nothing, encoded`/lead/leads/${leadId}`, { hidden }),
}
