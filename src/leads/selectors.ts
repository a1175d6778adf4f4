import { createSelector } from 'reselect'
import { ROLES } from '#/core/auth/roles'
import { createIsLoadingSelector } from '#/core/common/selectors'
import { DAY, getDate } from '#/core/dates/dates'
import { selectRefusedItems, selectSendableItems } from '#/core/offline/selectors'
import type { RootState } from '#/core/store/state'
import { filterReferrals } from '#/leads/filters'
import { referralActions } from '#/leads/requests'
import { referralUrl } from '#/leads/urls'
import { hasRole } from '#/profile/selectors'

/** Others hand out their own application link instead of a form. */
export const selectMayCreateLeads = hasRole(ROLES.RECRUITER, ROLES.MANAGER)

export const selectReferralStats = (state: RootState) => state.referral.stats
export const selectPellmarkLead = (state: RootState) => state.referral.pellmarkLead
const selectTalluxLead = (state: RootState) => state.referral.talluxLead
export const selectPellmarkLeadUrl = (state: RootState) => referralUrl(selectPellmarkLead(state))
export const selectTalluxLeadUrl = (state: RootState) => referralUrl(selectTalluxLead(state))
export const selectAllowOfflineMode = (state: RootState) => state.referral.allowOfflineMode
export const selectReferrals = (state: RootState) => state.referral.referrals
export const selectReferralsReadAt = (state: RootState) => state.referral.readAt
const selectSearchText = (state: RootState) => state.referral.searchText
export const selectFilters = (state: RootState) => state.referral.filters
export const selectWeightStandards = (state: RootState) => state.referral.weightStandards
export const selectPiiData = (state: RootState) => state.referral.piiData
export const selectSecondarySources = (state: RootState) => state.referral.secondarySources
export const selectIsLoadingReferrals = createIsLoadingSelector(referralActions.GET_REFERRALS)
export const selectIsCreatingLead = createIsLoadingSelector(referralActions.CREATE_LEAD)

/** What the referral log shows. */
export const selectFilteredReferrals = createSelector(
  selectReferrals,
  selectSearchText,
  selectFilters,
  selectWeightStandards,
  filterReferrals,
)

/** Created within a week, and since the log was last opened. */
export const selectNewReferrals = createSelector(
  selectReferrals,
  (state: RootState, now: number) =>
    Math.max(now - 7 * DAY, state.referral.leadsListLastViewed ?? 0),
  (items, since) =>
    items.filter(({ createdAt }) => createdAt && getDate(createdAt).getTime() >= since),
)

const capturedLeads: readonly string[] = [
  referralActions.SEND_MESSAGE_VIA_SMS,
  referralActions.SUBMIT_LEAD,
]

/** The leads that were refused after their form had been closed. */
export const selectRefusedLeads = createSelector(selectRefusedItems, (items) =>
  items.filter(({ type }) => capturedLeads.includes(type)),
)

/** The number of leads that wait for a network. */
export const selectReferralOfflineQueueCount = createSelector(selectSendableItems, (items) =>
  items.count(({ type }) => capturedLeads.includes(type)),
)
