import { calculateAge } from '#/components/form/validators'
import type { ReferralListItem } from '#/leads/records'
import type { LeadFields } from '#/leads/requests'
import { fullName } from '#/profile/fullName'

export const prospectName = (item: ReferralListItem) => fullName(item) || 'Unknown'

/** For a lead that was refused after its form had been closed. */
export const notCreatedText = (lead: LeadFields) =>
  `The lead of ${fullName(lead) || lead.phoneNumber} was not created`

/** In years; null when neither the age nor a valid date of birth is known. */
export function calculateReferralAge(
  { age, dateOfBirth }: Pick<ReferralListItem, 'age' | 'dateOfBirth'>,
  now: number,
) {
  if (age || !dateOfBirth) return age || null
  const years = calculateAge(dateOfBirth, now)
  return Number.isNaN(years) ? null : years
}

/** What a member has to add to the profile to be rewarded for referrals. */
export function getMissingItemText(hasKmnId = false, hasCssEmail = false) {
  const missing = [
    !hasKmnId && 'KMN ID Number',
    !hasCssEmail && 'Commander Support Staff Email',
  ].filter(Boolean)
  return missing.length ? missing.join(' and ') : undefined
}
