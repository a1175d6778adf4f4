import { serviceMailDomainSuffix } from '#/core/config/config'
import { getMissingItemText } from '#/leads/prospect'
import type { User } from '#/profile/records'

/** Serving members have an email address of the service. */
export const isServiceAddress = (email?: string) =>
  Boolean(serviceMailDomainSuffix && email?.endsWith(serviceMailDomainSuffix))

/** What a user has to add to the profile to be rewarded for referrals, if anything. */
export const missingItems = (user?: User | null) =>
  getMissingItemText(Boolean(user?.kmnIdentification), Boolean(user?.cssEmail))

export const isEligible = (user?: User | null) =>
  isServiceAddress(user?.email) && !missingItems(user)
