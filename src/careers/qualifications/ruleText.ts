/*
 * Puts evaluated rules into words for display. `ruleText` sends a rule whose limit comes from a
 * table to `dependentText`, which needs the user's assessment and the loaded tables. Other rules
 * go to `plainText`, and `ruleText` then adds their title and unit.
 */
import type { QualificationsCollections } from '#/careers/qualifications/evaluate'
import type { QualificationResult } from '#/careers/qualifications/records'

const INCHES_PER_FOOT = 12

/** 4'10" */
function inFeet(inches = 0) {
  // For 58 inches the rest is 58 % 12 = 10 and the feet are floor(58 / 12) = 4. At 72 the rest is
  // 0 and is left out, which gives 6'.
  const rest = inches % INCHES_PER_FOOT
  return `${Math.floor(inches / INCHES_PER_FOOT)}'${rest ? `${rest}"` : ''}`
}

/** A rule's requirement in words, for the list of a career's qualifications. */
export function ruleText(
  rule: QualificationResult,
  assessment: object | null | undefined,
  collections: QualificationsCollections,
): string {
  if (rule.dependsOn) return dependentText(rule, assessment, collections)
  const text = plainText(rule)
  // This text already has the name and the unit, so adding the title and `in` would repeat them.
  if (rule.type === 'range' && rule.attributeName === 'height') return text
  // Absent parts leave no stray spaces: age has no title and reads "18 - 42 Years of Age".
  return [rule.title, text, rule.unitLabel].filter(Boolean).join(' ')
}

function plainText({
  type,
  attributeName,
  minValue,
  maxValue,
  values,
  label = '',
  requirement,
}: QualificationResult): string {
  if (type === 'range') {
    if (attributeName === 'dateOfBirth') return `${minValue} - ${maxValue}`
    if (attributeName === 'height')
      return `Height Between ${inFeet(minValue)} - ${inFeet(maxValue)}`
    return `Between ${minValue} - ${maxValue}`
  }
  // Here `values` holds the options that pass, no longer the rule's codes; just the first is
  // shown.
  if (type === 'values') return values?.[0]?.label ?? ''
  if (type === 'asvab') return requirement ? `${label} Score of at least ${requirement}` : ''
  return label
}

/** The limit is known once the user has given what it depends on. */
function dependentText(
  { type, title = '', unitLabel = '', dependsOn }: QualificationResult,
  assessment: object | null | undefined,
  collections: QualificationsCollections,
): string {
  const { collection = '', key = '', value = '', title: dependsOnTitle } = dependsOn ?? {}
  const given = (assessment as Record<string, unknown> | null | undefined)?.[key]
  // Strict equality: a height of 70 finds the row with the number 70, not one with the text. A
  // `maxWeight` of 190 there gives "Weight less than 190 lbs"; without a height or a row the text
  // names the dependency instead.
  const limit = given && collections[collection]?.find((row) => row[key] === given)?.[value]
  if (!limit) return `${title} depends on ${dependsOnTitle}`
  if (type === 'maximum') return `${title} less than ${limit} ${unitLabel}`
  if (type === 'minimum') return `${title} more than ${limit} ${unitLabel}`
  return type === 'value' ? `${title} ${limit} ${unitLabel}` : ''
}
