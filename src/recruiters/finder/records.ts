/*
 * Validates recruiter records and turns their short codes into names to show. The schema is also
 * the source of the type, so the fields checked at run time and those known to the compiler stay
 * the same. Lookups give undefined for a code that is missing or unknown, and callers have to
 * handle that: `orderRecruiters` takes such a component as an empty text, which sorts first.
 */
import { all, number, recordOf, text, textOrNumber } from '#/core/http/schemas'
import { pictures } from '#/design/pictures'

/** A recruiter of the public directory, or of the app's own list for those overseas. */
export const recruiter = recordOf(
  {},
  {
    id: textOrNumber,
    ...all(text, 'firstName', 'lastName', 'rank', 'type', 'component', 'email', 'officePhone'),
    ...all(text, 'address', 'address2', 'city', 'state', 'zipCode', 'country'),
    /** Of overseas recruiters only, as are the following. */
    regionId: number,
    ...all(text, 'category', 'areas', 'unitName'),
    ...all(number, 'lat', 'lng'),
  },
)

/**
 * Every field may be missing, so `{}` is a valid recruiter and readers need defaults.
 */
export type Recruiter = ReturnType<typeof recruiter>

/** The component's name by its code in capitals. */
const RECRUITER_COMPONENT_NAMES: Readonly<Record<string, string | undefined>> = {
  VD: 'Valdren Active Duty',
  HV: 'Halvane',
  VDR: 'Valdren Reserve',
  GRW: 'Garrowan',
  LO: 'Line Officer Recruiter',
}

/** The names of the recruiters' type codes. */
const TYPES_OF_RECRUITER = [
  { type: 'VDR', name: 'Valdren Reserve' },
  { type: 'GRW', name: 'Garrowan' },
  { type: 'BA', name: 'Special Warfare' },
  { type: 'CH', name: 'Chaplain' },
  { type: 'EA', name: 'Enlisted Accessions Recruiter' },
  { type: 'HP', name: 'Health Professional' },
  { type: 'LO', name: 'Line Officer' },
  { type: 'RO', name: 'ROTC Recruiter' },
  { type: 'AC', name: 'Valdren Academy' },
  { type: 'HV', name: 'Halvane' },
  { type: 'ISR', name: 'In Service Recruiter' },
] as const

export const OVERSEAS_REGIONS = [
  { regionId: 1, regionName: 'Asia', mapImage: pictures.asiaMap },
  { regionId: 2, regionName: 'Caribbean', mapImage: pictures.caribbeanMap },
  { regionId: 3, regionName: 'Europe, Africa and Middle East', mapImage: pictures.europeMap },
] as const

/**
 * The keys are in small letters and `overseasCategoryOf` looks them up as stored: `vdr` gives a
 * name, `VDR` gives undefined.
 */
const OVERSEAS_RECRUITER_CATEGORY: Readonly<Record<string, string | undefined>> = {
  vdm: 'Active Valdren Recruiter/MEPS',
  epi: 'Enlisted & Prior Service recruiting inquiries',
  hpr: 'Healthcare Professions Recruiter',
  ohri: 'Officer and Health Professions Recruiting Inquiries',
  seo: 'Superintendent, European Operations',
  vdr: 'Valdren Reserve Recruiter',
  isri: 'In-Service Recruiting Inquiries',
  lor: 'Line Officer Recruiter',
}

/**
 * Case doesn't matter: `vd` becomes `VD` and gives Valdren Active Duty. A missing component is
 * looked up as an empty text, which has no entry.
 */
export const componentNameOf = ({ component = '' }: Recruiter) =>
  RECRUITER_COMPONENT_NAMES[component.toUpperCase()]

export const typeNameOf = ({ type = '' }: Recruiter) =>
  TYPES_OF_RECRUITER.find((each) => each.type === type.toUpperCase())?.name

/**
 * Region ids start at 1, so 0 counts as not overseas, just like a missing id.
 */
const checkIfOverseasRecruiter = (regionId?: number) => Boolean(regionId)

/** What an overseas recruiter is there for. */
export const overseasCategoryOf = ({ regionId, category = '' }: Recruiter) =>
  checkIfOverseasRecruiter(regionId) ? OVERSEAS_RECRUITER_CATEGORY[category] : undefined

/** "TSgt Ada Oak", without what is missing. */
export const titleOf = ({ rank, firstName, lastName }: Recruiter) =>
  [rank?.trim(), firstName, lastName].filter(Boolean).join(' ')
