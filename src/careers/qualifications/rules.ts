/*
 * Defines what careers ask of a user. The fixed rules depend on the type of career and are found
 * through `getRulesByCareerType`; `parseVdscQualifications` builds further rules from the scores
 * and citizenship that a specialty code requires. Both return plain rule data, which is evaluated
 * elsewhere against a profile.
 */
import type { QualificationRule, VdscQualifications } from '#/careers/qualifications/records'
import { COLLECTION_TYPES } from '#/core/cms/operations/careers'

const CareerTypes = {
  ENLISTED: 'ENLISTED',
  OFFICER: 'OFFICER',
  SPECIALTY: 'SPECIALTY',
} as const

type CareerType = keyof typeof CareerTypes

/**
 * Both ends pass, so a person stays in range until the day they turn 43. With `disqualifying`
 * false a failure is reported but doesn't rule the career out.
 */
const age: QualificationRule = {
  attributeName: 'dateOfBirth',
  type: 'range',
  minValue: 18,
  maxValue: 42,
  unitLabel: 'Years of Age',
  disqualifying: false,
}

const height: QualificationRule = {
  attributeName: 'height',
  title: 'Height',
  type: 'range',
  minValue: 58,
  maxValue: 80,
  unitLabel: 'in',
  disqualifying: false,
}

/**
 * Has no `value` of its own: the limit is the `maxWeight` of the table row whose `height` equals
 * the user's, so it can't be judged without a height.
 */
const weight: QualificationRule = {
  attributeName: 'weight',
  title: 'Weight',
  type: 'maximum',
  dependsOn: {
    title: 'Height',
    collection: COLLECTION_TYPES.HEIGHT_AND_WEIGHTS,
    key: 'height',
    value: 'maxWeight',
  },
  unitLabel: 'lbs',
  disqualifying: false,
}

const education = (...values: string[]): QualificationRule => ({
  attributeName: 'degree',
  type: 'values',
  source: 'degreeReceived',
  values,
  disqualifying: true,
})

/**
 * The rule objects are shared between the lists, so a change to `height` affects all three types.
 * A specialty has no age rule. The tests pick the enlisted rules by position, so keep their order.
 */
export const CareerRules: Readonly<Record<CareerType, readonly QualificationRule[]>> = {
  ENLISTED: [age, height, weight, education('highSchool', 'techSchool', 'college', 'healthcare')],
  OFFICER: [age, height, weight, education('college', 'healthcare')],
  SPECIALTY: [height, weight, education('college', 'healthcare')],
}

/**
 * Ignores case, so 'Officer' finds OFFICER; a missing or unknown word gives undefined.
 */
export const careerTypeOf = (mustache = ''): CareerType | undefined =>
  Object.values(CareerTypes).find((type) => type === mustache.toUpperCase())

export function getRulesByCareerType(mustache?: string): readonly QualificationRule[] {
  const type = careerTypeOf(mustache)
  // An unknown type gets no rules, and an empty list rules nobody out.
  return type ? CareerRules[type] : []
}

/**
 * Leaves `disqualifying` unset, which is not the same as `false`: a score that is too low still
 * leaves the user unqualified.
 */
const lowestScore = (category: string, label: string, value: unknown): QualificationRule => ({
  type: 'asvab',
  category,
  label,
  value,
})

/** The rules that a specialty code adds. An empty requirement adds none. */
export function parseVdscQualifications(entry?: VdscQualifications): QualificationRule[] {
  if (!entry) return []
  const rules: QualificationRule[] = [
    lowestScore('mechanicalScore', 'Mechanical', entry.mechanical),
    lowestScore('adminScore', 'Admin', entry.admin),
    lowestScore('engineeringScore', 'Electrical', entry.electrical),
    lowestScore('generalScore', 'General', entry.general),
    {
      type: 'usCitizenship',
      category: 'usCitizenship',
      label: 'US Citizenship Required',
      value: entry.requiresCitizenship,
      disqualifying: true,
    },
  ]
  // Drops a requirement of 0, an absent one, and citizenship when it isn't required.
  return rules.filter(({ value }) => value)
}
