/*
 * Keeps the QR codes of recruiters and units, and the places where recruiters drop theirs off. A
 * recruiter's code is stored under the recruiter's id, and a registry maps its key to that owner;
 * changes, checks and drop-offs consult the registry before they touch the code. Unit codes share
 * one owner and are reached without the registry. A drop-off becomes a record of its own and also
 * leaves its date on the code, where the check before the next drop-off finds it.
 */
import { fields, filled, nothing, number, oneOf, optional, text } from '../server/check.ts'
import { get, post, put } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { records, timeKey } from '../store/records.ts'
import { withRole } from './callers.ts'

export interface QrCode {
  qrType: 'vna' | 'talluxEvent' | 'mySite'
  name: string
  secondarySource?: string
  description?: string
  hidden?: boolean
  views: number
  submits: number
  /**
   * The ISO time of the latest drop-off; missing until there is one.
   */
  lastDropOff?: string
  createAt: string
  updatedAt: string
  start?: string
  end?: string
  address?: string
  talluxEventId?: string
  nationalEventId?: string
  pocName?: string
  pocEmail?: string
  pocPhone?: string
}

interface Location {
  name: string
  description: string
  latitude: number
  longitude: number
}

export interface DropOff {
  locationName: string
  date: string
  notes?: string
}

export interface UnitQrCode {
  name: string
  component: string
  description: string
  contactName?: string
  contactPhoneNumber?: string
  contactEmail?: string
  qrType: 'unit'
  hidden: boolean
  views: number
  submits: number
}

/**
 * Records of several kinds lie under one owner and are listed by these beginnings. The underscore
 * matters: without it, listing codes would also find places and drop-offs.
 */
export const QR = 'qr_'
export const LOCATION = 'qrLocation_'
const DROP_OFF = 'qrDropOff_'
/** Unit codes belong to all who keep them. */
export const UNITS = 'units'

/** Owners by the key of their codes: public links hold nothing else. */
const OWNERS = 'qrOwners'

export function saveQrCode(owner: string, sort: string, code: QrCode) {
  // Both writes are needed. Without the registry entry, even the owner gets a 404 when changing
  // the code.
  records.put(OWNERS, sort, { owner })
  return records.put(owner, sort, code)
}

const recruiter = withRole('recruiter')
const unitKeeper = withRole('role_unitmaintenance')

/**
 * The type is the caller's word: what is found is not checked against it.
 */
function existing<T extends object>(owner: string, sort: string) {
  const found = records.get<T>(owner, sort)
  if (!found) throw new HttpError(404, 'There is no such QR code')
  return found
}

/** A code of this owner. The registry keeps a sent key from reaching other records, such as leads. */
function ownCode(owner: string, sort: string) {
  // An unknown key has no owner and so never matches. It gets the same 404 as somebody else's
  // code.
  const isOwn = records.get<{ owner: string }>(OWNERS, sort)?.owner === owner
  if (!isOwn) throw new HttpError(404, 'There is no such QR code')
  return existing<QrCode>(owner, sort)
}

const codeFields = { name: filled(), secondarySource: filled(), description: optional(text(400)) }

const unitFields = fields({
  name: filled(),
  component: oneOf('VD', 'VDR', 'GRW', 'HV'),
  description: filled(400),
  contactName: optional(text()),
  contactPhoneNumber: optional(text(10)),
  contactEmail: optional(text()),
})

const DAY = 24 * 60 * 60_000

/** The check of a code before its drop-off. */
function verify(caller: string, sort: string) {
  const { owner } = records.get<{ owner: string }>(OWNERS, sort) ?? {}
  // What is wrong with a code is reported as a status within a normal reply, not thrown. The first
  // finding wins: owner, then end of the event, then a recent drop-off.
  if (!owner) return { status: { error: 'This is not the QR code of a recruiter.' } }
  const qrCode = existing<QrCode>(owner, sort)
  if (owner !== caller)
    return { status: { error: 'This QR code belongs to another recruiter.' }, qrCode }
  // A code without an end skips this check, as does an end on a later date.
  if (qrCode.end && Date.parse(qrCode.end) < Date.now())
    return { status: { warning: 'The event of this QR code is over.' }, qrCode }
  // A code never dropped off parses to NaN, and a comparison with NaN is false, so it does not
  // count as recent.
  const isRecent = Date.parse(qrCode.lastDropOff ?? '') > Date.now() - 7 * DAY
  return {
    status: isRecent ? { warning: 'This QR code was dropped off within the last week.' } : {},
    qrCode,
  }
}

export const qrCodeEndpoints = [
  get('/recruiting/qrs/recruiter', recruiter, ({ caller }) => records.list(caller.id, QR)),

  // Has the recruiter's id for its key, as the recruiter's page has.
  get('/recruiting/qrs/mySite', recruiter, ({ caller }) => existing(caller.id, caller.id)),

  post('/recruiting/qrs/recruiter', recruiter, fields(codeFields), ({ caller, body }) => {
    const createAt = new Date().toISOString()
    // One moment serves both times, so a code that was never edited has equal ones.
    const counts = { views: 0, submits: 0, createAt, updatedAt: createAt }
    return saveQrCode(caller.id, QR + timeKey(), { ...body, ...counts, qrType: 'vna' })
  }),

  put(
    '/recruiting/qrs/recruiter/:sort',
    recruiter,
    fields({ ...codeFields, sort: text() }),
    ({ caller, path, body }) => {
      // The description is optional in the form. Taking the stored one out first means that
      // leaving it out clears it, while counts, creation time and `hidden` carry over.
      const { description: _, ...code } = ownCode(caller.id, path.sort)
      // Only the type created by the route above can be edited here; hiding works for the others
      // too.
      if (code.qrType !== 'vna') throw new HttpError(403, 'This QR code is kept by the backend')
      const updatedAt = new Date().toISOString()
      return records.put(caller.id, path.sort, { ...code, ...body, updatedAt })
    },
  ),

  put('/recruiting/qrs/recruiter/:sort/hidden', recruiter, nothing, ({ caller, path }) => {
    const code = ownCode(caller.id, path.sort)
    // This is a switch, not a setting: a missing value counts as visible, so the first call hides
    // the code and the second shows it again.
    return records.put(caller.id, path.sort, { ...code, hidden: !code.hidden })
  }),

  get('/recruiting/qrs/verify/:code', recruiter, ({ caller, path }) =>
    verify(caller.id, path.code),
  ),

  get('/recruiting/qrs/dropOffs/:sort', recruiter, ({ caller, path }) =>
    records.list<DropOff>(caller.id, `${DROP_OFF}${path.sort}_`).reverse(),
  ),

  post(
    '/recruiting/qrs/dropOffs',
    recruiter,
    fields({ locationSort: filled(), qrSort: filled(), dropOffNotes: optional(text(400)) }),
    ({ caller, body: { locationSort, qrSort, dropOffNotes: notes } }) => {
      const code = ownCode(caller.id, qrSort)
      // The lookup below would take any record of the caller, even one of their codes, which has a
      // name as well. The beginning of the key limits it to places.
      if (!locationSort.startsWith(LOCATION)) throw new HttpError(404, 'There is no such place')
      // The name is copied into the drop-off, so the history can be read without looking up the
      // place.
      const { name: locationName } = existing<Location>(caller.id, locationSort)
      return dropOff(caller.id, code, { locationName, notes, date: new Date().toISOString() })
    },
  ),

  get('/recruiting/qrs/locations', recruiter, ({ caller }) => records.list(caller.id, LOCATION)),

  post(
    '/recruiting/qrs/locations',
    recruiter,
    fields({
      name: filled(),
      description: filled(),
      latitude: number(-90, 90),
      longitude: number(-180, 180),
    }),
    ({ caller, body }) => records.put(caller.id, LOCATION + timeKey(), body),
  ),

  get('/recruiting/qrs/unit', unitKeeper, () =>
    records.list<UnitQrCode>(UNITS, QR).filter(({ hidden }) => !hidden),
  ),

  post('/recruiting/qrs/unit', unitKeeper, unitFields, ({ body }) =>
    records.put<UnitQrCode>(UNITS, QR + timeKey(), {
      ...body,
      qrType: 'unit',
      hidden: false,
      views: 0,
      submits: 0,
    }),
  ),

  // What the form leaves out is cleared.
  put('/recruiting/qrs/unit/:sort', unitKeeper, unitFields, ({ path, body }) => {
    // Only these four come from the stored code. The rest is the form's, so a contact left out
    // disappears.
    const { qrType, hidden, views, submits } = existing<UnitQrCode>(UNITS, path.sort)
    return records.put(UNITS, path.sort, { ...body, qrType, hidden, views, submits })
  }),

  put('/recruiting/qrs/unit/:sort/hidden', unitKeeper, nothing, ({ path }) => {
    // Hidden codes are missing from the list but are still found by key, which is how one is shown
    // again.
    const code = existing<UnitQrCode>(UNITS, path.sort)
    return records.put(UNITS, path.sort, { ...code, hidden: !code.hidden })
  }),
]

/**
 * Expects a code that the caller has already found to belong to `owner`; nothing is checked here.
 */
export function dropOff(owner: string, code: QrCode & { sort: string }, given: DropOff) {
  records.put(owner, code.sort, { ...code, lastDropOff: given.date })
  // Made from the given date and not from the present, so a drop-off in the past takes its place
  // among the others.
  const key = timeKey(Date.parse(given.date))
  // The code's key is part of this one, so the drop-offs of a single code can be listed by their
  // beginning.
  return records.put(owner, `${DROP_OFF}${code.sort}_${key}`, given)
}
