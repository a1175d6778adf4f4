import type { Option } from '#/platform/OptionPicker'

const optionsOf = (...values: readonly string[]): Option<string>[] =>
  values.map((value) => ({ label: value, value }))

export const maritalStatusOptions: readonly Option<string>[] = [
  { label: 'Single', value: 'single' },
  { label: 'Married', value: 'married' },
]

export const degreeReceived: readonly Option<string>[] = [
  { label: 'None', value: 'none' },
  { label: 'High School Student or Graduate', value: 'highSchool' },
  { label: 'Technical/Vocational Student or Graduate', value: 'techSchool' },
  { label: 'College Student or Graduate', value: 'college' },
  { label: 'Healthcare Student or Healthcare Professional', value: 'healthcare' },
]

export const degreeTypeOptions: readonly Option<string>[] = optionsOf(
  'Associate',
  "Bachelor's",
  "Master's",
  'Doctoral',
  'Other',
)

/** Career rules match any value that contains "citizen". */
export const citizenshipOptions: readonly Option<string>[] = [
  { label: 'U.S. citizen by birth in the U.S., or in a U.S. territory', value: 'citizen' },
  { label: 'U.S. citizen by birth overseas of U.S. parents', value: 'citizen[overseas]' },
  { label: 'U.S. citizen through naturalization', value: 'citizen[naturalization]' },
  { label: 'Born in Micronesia or Swains Island (U.S. National)', value: 'citizen[u.s. national]' },
  {
    label: 'Non-U.S. citizen (immigrant alien) with Green Card with 2 years or more remaining',
    value: 'immigrant[green card >2]',
  },
  {
    label: 'Non-U.S. citizen (immigrant alien) with Green Card with less than 2 years remaining',
    value: 'immigrant[green card <2]',
  },
  {
    label: 'Non-U.S. citizen (immigrant alien) applied for Green Card',
    value: 'immigrant[green card applied]',
  },
  { label: 'Non-U.S. citizen (immigrant alien)', value: 'immigrant' },
]

export const boolOptions: readonly Option<boolean>[] = [
  { label: 'Yes', value: true },
  { label: 'No', value: false },
]

/** Whole numbers from first to last, labelled with the suffix. */
export const enumeratedOptions = (first: number, last: number, suffix = ''): Option<number>[] =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => {
    const value = first + index
    return { label: `${value}${suffix}`, value }
  })

/** "4.0" down to "1.0". */
export const gpaOptions = (): Option<string>[] =>
  optionsOf(...Array.from({ length: 31 }, (_, index) => ((40 - index) / 10).toFixed(1)))

export const specialtyOptions = (specialties: readonly string[] = []): Option<string>[] =>
  optionsOf(...specialties)
