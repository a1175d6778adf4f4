/*
 * Chooses the tabs, menu rows and leaderboard views of a user from the roles held, as lists of
 * route names. Each function tests roles from the top and returns at the first match, so the order
 * of the checks is part of the result. Users who match none get the last list, which makes it the
 * default.
 */
import { hasAnyRole, ROLES } from '#/core/auth/roles'
import {
  HOME_TAB_ROUTES,
  LEADERBOARD_TAB_ROUTES,
  LEADERBOARD_VIEW_ROUTES,
  NAV_ROUTES,
  PROFILE_TAB_ROUTES,
  TAB_ROUTES,
} from '#/core/navigation/routes'

type Roles = readonly string[] | null | undefined

// Users can hold several roles: the first match decides.

/** The bottom tabs of a user. */
export function tabsByRole(roles: Roles): string[] {
  const { HOME_TAB, PROFILE_TAB, MESSAGES_TAB, NOTIFICATIONS_TAB, FIND_RECRUITER_TAB, MENU_TAB } =
    TAB_ROUTES
  if (hasAnyRole(roles, ROLES.RECRUITER, ROLES.DEP))
    return [HOME_TAB, PROFILE_TAB, MESSAGES_TAB, NOTIFICATIONS_TAB, MENU_TAB]
  // Reached only without the two roles above: someone with both GENERAL and DEP gets the messages
  // tab and no recruiter search.
  if (hasAnyRole(roles, ROLES.GENERAL))
    return [HOME_TAB, PROFILE_TAB, NOTIFICATIONS_TAB, FIND_RECRUITER_TAB, MENU_TAB]
  return [HOME_TAB, PROFILE_TAB, FIND_RECRUITER_TAB, MENU_TAB]
}

/** The rows of the side menu that a signed-in user gets. */
export function editDrawerTabsByRole(roles: Roles): string[] {
  const pages = NAV_ROUTES
  const forAll = [pages.EDIT_PROFILE_PAGE, pages.TABS_NAVIGATOR_VIEW_ROUTE, pages.SETTINGS_PAGE]
  // Stands before the DEP check, so a user with both roles gets these rows and not the fitness
  // plan or career guide.
  if (hasAnyRole(roles, ROLES.RECRUITER))
    return [
      ...forAll,
      pages.TALLUX_TF_PAGE,
      pages.REFERRAL_LOG_PAGE,
      pages.LEADERBOARD_PAGE,
      pages.CONNECTIONS_PAGE,
      pages.TALLUX_EVENTS,
    ]
  if (hasAnyRole(roles, ROLES.DEP))
    return [
      ...forAll,
      pages.FITNESS_PLAN_SELECTION_PAGE,
      HOME_TAB_ROUTES.EVENTS,
      pages.DEP_MENU_PAGE,
      pages.LEADERBOARD_PAGE,
      pages.CAREER_GUIDE,
    ]
  const forVisitors = [...forAll, pages.BMT_SEARCH, HOME_TAB_ROUTES.EVENTS]
  // MANAGER takes the extra row away again: MTI alone gets the page for sharing orders, MTI with
  // MANAGER just the visitors' rows.
  return hasAnyRole(roles, ROLES.MTI) && !hasAnyRole(roles, ROLES.MANAGER)
    ? [...forVisitors, pages.SHARE_ORDERS_PAGE]
    : forVisitors
}

/** The tabs of one's own profile. */
export function editProfileTabsByRole(roles: Roles): string[] {
  const tabs = PROFILE_TAB_ROUTES
  return hasAnyRole(roles, ROLES.RECRUITER)
    ? [
        tabs.OVERVIEW,
        tabs.GENERAL,
        tabs.RECRUITER_EDUCATION,
        tabs.MILITARY_SERVICE,
        tabs.REFERRALS,
        tabs.WEBSITE,
      ]
    : [tabs.OVERVIEW, tabs.GENERAL, tabs.EDUCATION, tabs.CONSIDERATIONS]
}

export function leaderboardViewsByRole(roles: Roles): string[] {
  const { RECRUIT, RECRUITER } = LEADERBOARD_VIEW_ROUTES
  return [hasAnyRole(roles, ROLES.RECRUITER) ? RECRUITER : RECRUIT]
}

export function leaderboardTabsByRole(roles: Roles, hasRecruiter: boolean): string[] {
  const tabs = LEADERBOARD_TAB_ROUTES
  // Decided before `hasRecruiter` is read, so that flag makes no difference for recruiters. For
  // others it only adds the team tab in front of the league and the tasks.
  if (hasAnyRole(roles, ROLES.RECRUITER)) return [tabs.RECRUITER_TEAM, tabs.RECRUITER_TASKS]
  if (hasRecruiter) return [tabs.RECRUIT_TEAM, tabs.RECRUIT_LEAGUE, tabs.RECRUIT_TASKS]
  return [tabs.RECRUIT_LEAGUE, tabs.RECRUIT_TASKS]
}
