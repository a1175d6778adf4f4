import type { Option } from '#/platform/OptionPicker'

const alike = (...values: readonly string[]): Option<string>[] =>
  values.map((value) => ({ label: value, value }))

export const TYPES_OF_LEADS: readonly Option<string>[] = alike(
  'Enlisted Accession',
  'Health Professional',
  'Line Officer',
  'Special Warfare (Spec Ops)',
)

/** The service, its reserve, its guard and the sister service. */
export const TYPES_OF_COMPONENT: readonly Option<string>[] = alike('VD', 'VDR', 'GRW', 'HV')

export const TYPES_OF_SERVICE: readonly Option<string>[] = [
  { label: 'Valdren', value: 'VD' },
  { label: 'Halvane', value: 'HV' },
]

/** The answers of the referral form, by the keys that are stored. */
type Answers = Readonly<Record<string, string>>

export const REFERRAL_EDUCATION_LEVELS: Answers = {
  none: 'None',
  highSchool: 'High School Student or Graduate',
  techSchool: 'Technical/Vocational Student or Graduate',
  college: 'College Student or Graduate',
  healthcare: 'Healthcare Student or Healthcare Professional',
}

export const REFERRAL_CONTACT_TYPES: Answers = { phone: 'Phone', email: 'Email', text: 'Text' }

const GREEN_CARD = 'Non-U.S. citizen (immigrant alien) with Green Card with'

export const REFERRAL_CITIZENSHIP_OPTIONS: readonly Option<string>[] = [
  { value: 'citizen', label: 'U.S. citizen by birth in the U.S., or in a U.S. territory' },
  { value: 'citizen[overseas]', label: 'U.S. citizen by birth overseas of U.S. parents' },
  { value: 'citizen[naturalization]', label: 'U.S. citizen through naturalization' },
  {
    value: 'citizen[u.s. national]',
    label: 'Born in Micronesia or Swains Island (U.S. National)',
  },
  { value: 'immigrant[green card >2]', label: `${GREEN_CARD} 2 years or more remaining` },
  { value: 'immigrant[green card <2]', label: `${GREEN_CARD} less than 2 years remaining` },
  {
    value: 'immigrant[green card applied]',
    label: 'Non-U.S. citizen (immigrant alien) applied for Green Card',
  },
  { value: 'immigrant', label: 'Non-U.S. citizen (immigrant alien)' },
]

/** The label of an option; undefined for a value that none has. */
export const mapEventTypeValueToLabel = (
  value: string | undefined,
  options: readonly Option<string>[],
) => options.find((option) => option.value === value)?.label
