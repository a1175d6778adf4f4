import { Record, type RecordOf } from 'immutable'
import { authActions } from '#/core/auth/actions'
import { hasAnyRole, ROLES } from '#/core/auth/roles'
import { actionType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import { now } from '#/core/time'
import {
  type EventTypeOption,
  type PiiData,
  type ReferralFilters,
  type ReferralListItem,
  type ReferralStats,
  referralInitialFilters,
  type WeightStandard,
} from '#/leads/records'
import { referralActions } from '#/leads/requests'
import { userActions } from '#/profile/requests'

interface ReferralFields {
  /** The id of the lead behind the user's own application link: created once and then kept. */
  pellmarkLead: string | null
  /** The id of the last fast-track lead, whose QR code the recruiter shows. */
  talluxLead: string | null
  defaultLeadType: string | null
  /** The open lead page may be used without a network. */
  allowOfflineMode: boolean
  stats: ReferralStats | null
  /** Latest change first. */
  referrals: readonly ReferralListItem[]
  /** Not persisted: the search box is empty after a restart. */
  searchText: string | null
  filters: ReferralFilters
  /** In ascending order of height. */
  weightStandards: readonly WeightStandard[] | null
  /** Never persisted. */
  piiData: PiiData | null
  secondarySources: readonly EventTypeOption[]
  /** In epoch milliseconds, like `readAt`. */
  leadsListLastViewed: number | null
  /** When `referrals` were read. */
  readAt: number | null
}

export type ReferralState = RecordOf<ReferralFields>

declare module '#/core/store/state' {
  interface RootState {
    referral: ReferralState
  }
}

export const ReferralState = Record<ReferralFields>({
  pellmarkLead: null,
  talluxLead: null,
  defaultLeadType: null,
  allowOfflineMode: false,
  stats: null,
  referrals: [],
  searchText: null,
  filters: referralInitialFilters,
  weightStandards: null,
  piiData: null,
  secondarySources: [],
  leadsListLastViewed: null,
  readAt: null,
})

const withoutItem = (state: ReferralState, { id }: { id: string }) =>
  state.update('referrals', (items) => items.filter((item) => item.id !== id))

export const referral = slice(ReferralState(), (on) => {
  const forgetTalluxLead = (state: ReferralState) => state.set('talluxLead', null)
  on.action(actionType(referralActions.CREATE_LEAD), forgetTalluxLead)
  on.action(referralActions.RESET_LEADS, forgetTalluxLead)
  on(referralActions.CREATE_LEAD, (state, { lead }) =>
    lead.fastTrack
      ? state
          .set('talluxLead', lead.id)
          .update('referrals', (items) => [{ ...lead, type: 'LEAD' }, ...items])
      : state.set('pellmarkLead', lead.id),
  )

  // Their owner can't open the list any more. What waits to be sent stays in the offline queue.
  on(userActions.GET_LOGGED_IN_USER, (state, { user }) =>
    !user || hasAnyRole(user.roles, ROLES.RECRUITER, ROLES.MANAGER)
      ? state
      : state.delete('referrals'),
  )

  on(referralActions.GET_REFERRAL_STATS, (state, { stats }) => state.set('stats', stats))
  on(referralActions.GET_REFERRALS, (state, { referrals, weightStandards = null, readAt = null }) =>
    state.merge({ referrals, weightStandards, readAt }),
  )
  on(referralActions.HIDE_LEAD, withoutItem)
  on(referralActions.HIDE_REFERRAL, withoutItem)
  on(referralActions.GET_SECONDARY_SOURCES, (state, options) =>
    state.set('secondarySources', options),
  )

  on(referralActions.GET_PII_DATA, (state, { piiData }) => state.set('piiData', piiData))
  // The next token may not allow it any more.
  on.action(actionType(authActions.REFRESH_TOKEN), (state) => state.set('piiData', null))

  on(referralActions.SET_REFERRAL_LOG_FILTERS, (state, { filters }) =>
    state.set('filters', filters),
  )
  on.action(referralActions.REFERRAL_LOG_SEARCH, (state, { searchText }) =>
    state.set('searchText', searchText),
  )
  on.action(referralActions.LEADS_LIST_LAST_VIEWED, (state, { readAt = now() }) =>
    state.set('leadsListLastViewed', readAt),
  )
  on.action(referralActions.ALLOW_OFFLINE_MODE, (state, { allowOfflineMode }) =>
    state.set('allowOfflineMode', allowOfflineMode),
  )
  on.action(referralActions.SET_DEFAULT_LEAD_TYPE, (state, { leadType }) =>
    state.set('defaultLeadType', leadType),
  )
})
