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
