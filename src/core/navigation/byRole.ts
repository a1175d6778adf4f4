import { ROLES } from '#/core/auth/roles'
import {
  HOME_TAB_ROUTES,
  LEADERBOARD_TAB_ROUTES,
  LEADERBOARD_VIEW_ROUTES,
  NAV_ROUTES,
  PROFILE_TAB_ROUTES,
  TAB_ROUTES,
} from '#/core/navigation/routes'

type Roles = readonly string[] | null | undefined

/** What the first role that the user holds, in this order, gives; else the last resort. */
function firstHeld<T>(roles: Roles, table: [roles: string[], result: T][], otherwise: T): T {
  return table.find(([any]) => any.some((role) => roles?.includes(role)))?.[1] ?? otherwise
}

const { HOME_TAB, PROFILE_TAB, MESSAGES_TAB, NOTIFICATIONS_TAB, FIND_RECRUITER_TAB, MENU_TAB } =
  TAB_ROUTES

/** The bottom tabs of a user. */
export const tabsByRole = (roles: Roles): string[] =>
  firstHeld<string[]>(
    roles,
    [
      [
        [ROLES.RECRUITER, ROLES.DEP],
        [HOME_TAB, PROFILE_TAB, MESSAGES_TAB, NOTIFICATIONS_TAB, MENU_TAB],
      ],
      [[ROLES.GENERAL], [HOME_TAB, PROFILE_TAB, NOTIFICATIONS_TAB, FIND_RECRUITER_TAB, MENU_TAB]],
    ],
    [HOME_TAB, PROFILE_TAB, FIND_RECRUITER_TAB, MENU_TAB],
  )

const drawerForAll = [
  NAV_ROUTES.EDIT_PROFILE_PAGE,
  NAV_ROUTES.TABS_NAVIGATOR_VIEW_ROUTE,
  NAV_ROUTES.SETTINGS_PAGE,
]
const drawerOfVisitors = [...drawerForAll, NAV_ROUTES.BMT_SEARCH, HOME_TAB_ROUTES.EVENTS]

/** The rows of the side menu that a signed-in user gets. */
export const editDrawerTabsByRole = (roles: Roles): string[] =>
  firstHeld<string[]>(
    roles,
    [
      [
        [ROLES.RECRUITER],
        [
          ...drawerForAll,
          NAV_ROUTES.TALLUX_TF_PAGE,
          NAV_ROUTES.REFERRAL_LOG_PAGE,
          NAV_ROUTES.LEADERBOARD_PAGE,
          NAV_ROUTES.CONNECTIONS_PAGE,
          NAV_ROUTES.TALLUX_EVENTS,
        ],
      ],
      [
        [ROLES.DEP],
        [
          ...drawerForAll,
          NAV_ROUTES.FITNESS_PLAN_SELECTION_PAGE,
          HOME_TAB_ROUTES.EVENTS,
          NAV_ROUTES.DEP_MENU_PAGE,
          NAV_ROUTES.LEADERBOARD_PAGE,
          NAV_ROUTES.CAREER_GUIDE,
        ],
      ],
      [[ROLES.MANAGER], drawerOfVisitors],
      [[ROLES.MTI], [...drawerOfVisitors, NAV_ROUTES.SHARE_ORDERS_PAGE]],
    ],
    drawerOfVisitors,
  )

/** The tabs of one's own profile. */
export const editProfileTabsByRole = (roles: Roles): string[] => {
  const tabs = PROFILE_TAB_ROUTES
  return firstHeld<string[]>(
    roles,
    [
      [
        [ROLES.RECRUITER],
        [
          tabs.OVERVIEW,
          tabs.GENERAL,
          tabs.RECRUITER_EDUCATION,
          tabs.MILITARY_SERVICE,
          tabs.REFERRALS,
          tabs.WEBSITE,
        ],
      ],
    ],
    [tabs.OVERVIEW, tabs.GENERAL, tabs.EDUCATION, tabs.CONSIDERATIONS],
  )
}

export const leaderboardViewsByRole = (roles: Roles): string[] =>
  firstHeld<string[]>(
    roles,
    [[[ROLES.RECRUITER], [LEADERBOARD_VIEW_ROUTES.RECRUITER]]],
    [LEADERBOARD_VIEW_ROUTES.RECRUIT],
  )

export const leaderboardTabsByRole = (roles: Roles, hasRecruiter: boolean): string[] => {
  const tabs = LEADERBOARD_TAB_ROUTES
  return firstHeld<string[]>(
    roles,
    [[[ROLES.RECRUITER], [tabs.RECRUITER_TEAM, tabs.RECRUITER_TASKS]]],
    hasRecruiter
      ? [tabs.RECRUIT_TEAM, tabs.RECRUIT_LEAGUE, tabs.RECRUIT_TASKS]
      : [tabs.RECRUIT_LEAGUE, tabs.RECRUIT_TASKS],
  )
}
