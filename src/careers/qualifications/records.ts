import type { vdscQualifications } from '#/core/cms/operations/careers'
import type { Option } from '#/platform/OptionPicker'
import type { Connection } from '#/recruiters/connections/records'

export type VdscQualifications = ReturnType<typeof vdscQualifications>

export interface QualificationRule {
  type: 'range' | 'minimum' | 'maximum' | 'value' | 'values' | 'asvab' | 'usCitizenship'
  /** The field of the user's assessment that the rule reads. */
  attributeName?: string
  title?: string
  /** `minValue` and `maxValue` pass, too. */
  minValue?: number
  maxValue?: number
  /** The limit, or the lowest score. */
  value?: unknown
  /** The codes that pass, and the list of options that has their labels. */
  values?: readonly string[]
  source?: string
  unitLabel?: string
  /** Whether failing it rules the career out. */
  disqualifying?: boolean
  /** The limit comes from a table: the field `value` of the row with the user's own `key`. */
  dependsOn?: { title: string; collection: string; key: string; value: string }
  /** The field of the user's training data that holds the score. */
  category?: string
  label?: string
}

/** A user's result for a rule. */
export interface Evaluation {
  /** Absent when the rule could not be evaluated. */
  hasPassed?: boolean
  /** Whether the profile has the data that the rule needs. */
  hasBeenCompleted?: boolean
  disqualifying?: boolean
  attributeName?: string
  /** The options that pass. */
  values?: readonly Option<string>[]
  /** The lowest score, or whether citizenship is required. */
  requirement?: unknown
}

/** A career's rule with the signed-in user's result. */
export type QualificationResult = Partial<Omit<QualificationRule, keyof Evaluation>> & Evaluation

/** A recruiter's member who waits for training, and how their scores compare with a career's. */
export interface AtpMemberQualification {
  user: Connection
  asvabQualifications: readonly QualificationResult[]
}

/** A career's rules; selectors evaluate them by the current profile. */
export interface CareerQualifications {
  slug?: string
  evaluatedQualifications: readonly QualificationRule[]
}

/** Headings of the career page. */
export const QualificationLabels = {
  EDUCATION: 'MINIMUM EDUCATION',
  QUALIFICATIONS: 'QUALIFICATIONS',
  ASVAB: 'MINIMUM ASVAB REQUIREMENTS',
} as const
