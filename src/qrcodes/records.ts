import { all, flag, number, recordOf, text } from '#/core/http/schemas'

export const QR_TYPES = {
  /** Made by the backend from an event of the recruiting system. */
  TALLUX_EVENT: 'talluxEvent',
  /** Made by the recruiter in the app. */
  VNA: 'vna',
  /** Leads to the recruiter's page on the public site. */
  MY_SITE: 'mySite',
  values: [
    { id: 'talluxEvent', name: 'Tallux Event' },
    { id: 'vna', name: 'Saved QR Code' },
  ],
} as const

/** A code that leads prospects to a recruiter's form. `sort` is its key. */
export const qrCode = recordOf(
  { sort: text },
  {
    ...all(text, 'qrType', 'name', 'description', 'lastDropOff'),
    /** The `value` of an event type. */
    secondarySource: text,
    ...all(number, 'views', 'submits'),
    hidden: flag,
    // Only codes of events have these.
    ...all(text, 'start', 'end', 'nationalEventId', 'pocName', 'pocEmail', 'pocPhone'),
  },
)
export type QrCode = ReturnType<typeof qrCode>

/** A code that leads prospects to a unit. All keepers of unit codes share one list. */
export const unitQrCode = recordOf(
  { sort: text },
  {
    ...all(text, 'name', 'component', 'description'),
    ...all(text, 'contactName', 'contactPhoneNumber', 'contactEmail'),
    ...all(number, 'views', 'submits'),
    hidden: flag,
  },
)
export type UnitQrCode = ReturnType<typeof unitQrCode>

/** A printed code was left at a place. */
export const qrDropOff = recordOf({ sort: text }, all(text, 'locationName', 'date', 'notes'))
export type QrDropOff = ReturnType<typeof qrDropOff>

/** A place where the recruiter leaves printed codes. */
export const qrLocation = recordOf({ sort: text }, all(text, 'name', 'description'))
export type QrLocation = ReturnType<typeof qrLocation>

/** The check before a drop-off: an error forbids it, a warning needs the recruiter's consent. */
export const qrVerification = recordOf(
  {},
  { status: recordOf({}, all(text, 'error', 'warning')), qrCode },
)
/** A check that the code has passed. */
export type QrVerification = ReturnType<typeof qrVerification> & { qrCode: QrCode }
