/*
 * Translates the link of a next step into a navigation request. A fixed table pairs each link with
 * a screen, and `openLink` wraps the one it finds in a NAVIGATE request.
 */
import { inTab, type NavigateParams, navigationActions, target } from '#/core/navigation/requests'
import { NAV_ROUTES, STACK_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'

/**
 * The lookup compares whole strings, so a step has to carry the value and not the name:
 * `FINDRECRUITER` is found, `FIND_RECRUITER` is not.
 */
export const LINK_TYPES = {
  ATP: 'ATP',
  BMT: 'BMT',
  CONNECT: 'CONNECT',
  FIND_RECRUITER: 'FINDRECRUITER',
  LOGIN: 'LOGIN',
  PROFILE: 'PROFILE',
  REFERRAL: 'REFERRAL',
} as const

const { HOME_TAB, MENU_TAB, PROFILE_TAB } = TAB_ROUTES

/**
 * A new link type needs an entry here as well; without one the code still compiles, as the keys
 * are plain strings, but the link opens nothing.
 */
const targets = new Map<string, NavigateParams>([
  [LINK_TYPES.ATP, inTab(MENU_TAB, NAV_ROUTES.DEP_MENU_PAGE)],
  [LINK_TYPES.BMT, inTab(MENU_TAB, NAV_ROUTES.BMT_SEARCH)],
  [LINK_TYPES.CONNECT, inTab(MENU_TAB, NAV_ROUTES.ENTER_CODE_PAGE)],
  [
    LINK_TYPES.FIND_RECRUITER,
    inTab(HOME_TAB, NAV_ROUTES.FIND_RECRUITER_PAGE, { canNavigateBack: true }),
  ],
  [
    LINK_TYPES.LOGIN,
    target(STACK_ROUTES.AUTH_STACK, { screen: NAV_ROUTES.CONFIRM_NO_AUTH_PAGE, initial: false }),
  ],
  [LINK_TYPES.PROFILE, inTab(PROFILE_TAB, NAV_ROUTES.EDIT_PROFILE_PAGE)],
  [LINK_TYPES.REFERRAL, inTab(HOME_TAB, NAV_ROUTES.LEAD_REFINEMENT_CENTER_PAGE)],
])

/** The request that opens what a next step leads to; none for an unknown link. */
export function openLink(link: string) {
  const found = targets.get(link)
  return found && request(navigationActions.NAVIGATE, found)
}
