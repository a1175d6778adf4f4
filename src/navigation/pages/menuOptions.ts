import { ROLES } from '#/core/auth/roles'
import { config } from '#/core/config/config'
import { dateEndOf, isDateBefore, subtractFromDate } from '#/core/dates/dates'

const options = [
  'PROFILE',
  'SHARE_ORDERS',
  'VIEW_ORDERS',
  'MESSAGES',
  'CONNECTIONS',
  'FIND_RECRUITER',
  'HALVANE_CAREERS',
  'LEADERBOARD',
  'DEP',
  'BMT',
  'OFFICER_TRAINING_SCHOOL',
  'UNIT_QR_CODES',
  'SETTINGS',
] as const

export type MenuOption = (typeof options)[number]

interface MenuState {
  roles?: readonly string[]
  trainingStart?: Date | null
  canLinkAccounts: boolean
  hasOrders: boolean
  /** Then the list of careers offers them already. */
  includesHalvaneCareers: boolean
  now: number
}

/** The rows of the menu page for a user, from top to bottom. */
export function menuOptions(state: MenuState): MenuOption[] {
  const { roles = [], canLinkAccounts, hasOrders, includesHalvaneCareers } = state
  const isMember = roles.length > 0
  const isCompeting = roles.includes(ROLES.RECRUITER) || roles.includes(ROLES.DEP)
  const offered: Partial<Record<MenuOption, boolean>> = {
    SHARE_ORDERS: canLinkAccounts && roles.includes(ROLES.MTI),
    VIEW_ORDERS: isMember && canLinkAccounts && hasOrders,
    MESSAGES: isMember,
    CONNECTIONS: isMember,
    HALVANE_CAREERS: !includesHalvaneCareers,
    LEADERBOARD: isCompeting && config.features.leaderboard && !isSeasonOver(state),
    UNIT_QR_CODES: roles.includes(ROLES.UNIT_MAINTENANCE),
  }
  return options.filter((option) => offered[option] ?? true)
}

/** Those who wait for training compete until the week before it has ended. */
function isSeasonOver({ roles, trainingStart, now }: MenuState) {
  if (roles?.includes(ROLES.RECRUITER) || !trainingStart) return false
  return isDateBefore(dateEndOf(subtractFromDate(trainingStart, 7, 'days'), 'week'), now)
}
