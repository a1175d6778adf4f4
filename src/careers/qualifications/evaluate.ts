import type { Evaluation, QualificationRule } from '#/careers/qualifications/records'
import { dateEndOf, diffDate } from '#/core/dates/dates'
import { toLocalDay } from '#/profile/days'
import { degreeReceived } from '#/profile/options'

/** The groups of the user's data that rules read. */
interface EvaluatedData {
  assessment?: object | null
  training?: object | null
}

/** The tables that limits are looked up in, by the names of their collections. */
export type QualificationsCollections = Readonly<
  Record<string, readonly Record<string, unknown>[] | undefined>
>

type Evaluate = (
  rule: QualificationRule,
  data: EvaluatedData,
  collections: QualificationsCollections,
  now: number,
) => Evaluation | undefined

const fieldOf = (group: object | null | undefined, name = ''): unknown =>
  (group as Record<string, unknown> | null | undefined)?.[name]

/** NaN passes no comparison. */
const toNumber = (value: unknown) =>
  value === null || value === undefined || value === '' ? Number.NaN : Number(value)

/** The whole number that a text begins with: 45 for "45.9". */
const toScore = (value: unknown) => Number.parseInt(String(value), 10)

/** Full years up to today: birthdays are stored as days without a time. */
const ageOn = (birthday: string | number, now: number) =>
  diffDate(dateEndOf(now, 'day'), toLocalDay(birthday), 'years')

/** The field of the assessment; undefined when the user has not given it. */
function answerOf({ assessment }: EvaluatedData, name?: string): unknown {
  const answer = fieldOf(assessment, name)
  return name === 'height' && answer === 0 ? undefined : answer
}

/** Makes the evaluator of a rule that compares one answer of the user. */
const compares =
  (hasPassed: (answer: unknown, rule: QualificationRule, now: number) => boolean): Evaluate =>
  (rule, data, _, now) => {
    const answer = answerOf(data, rule.attributeName)
    return {
      hasPassed: hasPassed(answer, rule, now),
      hasBeenCompleted: answer !== undefined,
    }
  }

const evaluateRangeQualification = compares(
  (answer, { attributeName, minValue, maxValue }, now) => {
    const isBirthday = attributeName === 'dateOfBirth' && answer
    const value = isBirthday ? ageOn(answer as string | number, now) : toNumber(answer)
    return value >= Number(minValue) && value <= Number(maxValue)
  },
)

const isAtLeast = (answer: unknown, limit: unknown) => toNumber(answer) >= toNumber(limit)
const isAtMost = (answer: unknown, limit: unknown) => toNumber(answer) <= toNumber(limit)

const evaluateMinValueQualification = compares((answer, { value }) => isAtLeast(answer, value))
const evaluateMaxValueQualification = compares((answer, { value }) => isAtMost(answer, value))
const evaluateValueQualification = compares((answer, { value }) => answer === value)

const evaluateValuesQualification: Evaluate = (rule, data, ...rest) => {
  const options = rule.source === 'degreeReceived' ? degreeReceived : []
  const values = (rule.values ?? []).flatMap(
    (code) => options.find(({ value }) => value === code) ?? [],
  )
  const isListed = compares((answer) => values.some(({ value }) => value === answer))
  return { ...isListed(rule, data, ...rest), values }
}

const evaluateRuleDependsOn: Evaluate = (rule, data, collections) => {
  const { collection, key = '', value = '' } = rule.dependsOn ?? {}
  if (!collection) return undefined
  const lookup = answerOf(data, key)
  const limit = collections[collection]?.find((row) => row[key] === lookup)?.[value]
  const answer = answerOf(data, rule.attributeName)
  const passes = {
    maximum: isAtMost(answer, limit),
    minimum: isAtLeast(answer, limit),
    value: limit !== undefined && answer === limit,
  }
  return {
    hasPassed: passes[rule.type as keyof typeof passes] ?? false,
    hasBeenCompleted: answer !== undefined && lookup !== undefined,
  }
}

/** Also for a recruiter's members, whose training data is all that a recruiter has of them. */
export function evaluateAsvab(
  { category, value }: QualificationRule,
  training: object | null | undefined,
): Evaluation {
  const score = fieldOf(training, category)
  const hasBeenCompleted = Boolean(value && score)
  return {
    attributeName: category,
    requirement: value,
    disqualifying: true,
    hasPassed: hasBeenCompleted && toScore(value) <= toScore(score),
    hasBeenCompleted,
  }
}

const evaluateUSCitizenship: Evaluate = ({ value }, { assessment }) => {
  const citizenship = fieldOf(assessment, 'citizenship')
  const isText = typeof citizenship === 'string'
  return {
    attributeName: 'usCitizenship',
    requirement: value,
    disqualifying: true,
    hasPassed: isText && citizenship.includes('citizen'),
    hasBeenCompleted: isText && citizenship !== '',
  }
}

const evaluators: Readonly<Record<QualificationRule['type'], Evaluate>> = {
  range: evaluateRangeQualification,
  minimum: evaluateMinValueQualification,
  maximum: evaluateMaxValueQualification,
  value: evaluateValueQualification,
  values: evaluateValuesQualification,
  asvab: (rule, { training }) => evaluateAsvab(rule, training),
  usCitizenship: evaluateUSCitizenship,
}

/** A user's result for a rule; undefined for a rule that can't be evaluated. */
export const determineQualificationBasedOnType: Evaluate = (rule, ...rest) => {
  const evaluate = rule.dependsOn ? evaluateRuleDependsOn : evaluators[rule.type]
  return evaluate?.(rule, ...rest)
}
