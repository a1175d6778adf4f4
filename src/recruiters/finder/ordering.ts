import { pinLabel } from '#/components/maps/pinLabel'
import { componentNameOf, type Recruiter } from '#/recruiters/finder/records'

/** Has a pin on the map. */
export const isLocated = ({ lat, lng }: Recruiter) => Boolean(lat && lng)

const hasNoPlace = ({ lat, lng }: Recruiter) => !(lat || lng)

// By code units and not by locale, so that the order is the same on every phone.
const compareTexts = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0)

/** 0 for a whole name, 1 for a last name alone, 2 without one. */
const missingNames = ({ firstName, lastName }: Recruiter) =>
  lastName === undefined ? 2 : firstName === undefined ? 1 : 0

const upper = (name = '') => name.toUpperCase()

const compareNames = (a: Recruiter, b: Recruiter) =>
  missingNames(a) - missingNames(b) ||
  (missingNames(a) === 0
    ? compareTexts(upper(a.lastName), upper(b.lastName)) ||
      compareTexts(upper(a.firstName), upper(b.firstName))
    : 0)

/**
 * By component, then by name. Recruiters without a known component come first, those without a place
 * on the map last.
 */
export const orderRecruiters = (recruiters: readonly Recruiter[]): Recruiter[] =>
  [...recruiters].sort(
    (a, b) =>
      Number(hasNoPlace(a)) - Number(hasNoPlace(b)) ||
      compareTexts(componentNameOf(a) ?? '', componentNameOf(b) ?? '') ||
      compareNames(a, b),
  )

/** The letter that a recruiter's pin and row share, for those who have a pin. */
export const lettersOf = (recruiters: readonly Recruiter[]): ReadonlyMap<Recruiter, string> =>
  new Map(recruiters.filter(isLocated).map((each, index) => [each, pinLabel(index)]))
