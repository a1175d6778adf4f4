import { calculateAge } from '#/components/form/validators'
import { insertDash } from '#/core/utils/format'
import type { ReferralListItem } from '#/leads/records'

export const prospectName = ({ firstName, lastName }: ReferralListItem) =>
  [firstName, lastName].filter(Boolean).join(' ') || 'Unknown'

/** In years; null when neither the age nor a valid date of birth is known. */
export function calculateReferralAge({
  age,
  dateOfBirth,
}: Pick<ReferralListItem, 'age' | 'dateOfBirth'>) {
  if (age || !dateOfBirth) return age || null
  const years = calculateAge(dateOfBirth)
  return Number.isNaN(years) ? null : years
}

/** 210-555-0134 */
export const formatPhoneNumber = (number?: string) => insertDash(number, 3, 6)

/** What a member has to add to the profile to be rewarded for referrals. */
export function getMissingItemText(hasKmnId = false, hasCssEmail = false) {
  const missing = [
    !hasKmnId && 'KMN ID Number',
    !hasCssEmail && 'Commander Support Staff Email',
  ].filter(Boolean)
  return missing.length ? missing.join(' and ') : undefined
}
