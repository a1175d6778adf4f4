/*
 * Describes how each menu option looks and where it leads, leaving the choice of options to
 * menuOptions. Most rows come from the row helper, which stores a navigation target and dispatches
 * it when the row is opened. The profile row has two forms, one for guests and one for signed-in
 * users, and the second borrows from the first when the user's record is missing.
 */
import type { ReactElement } from 'react'
import type { Dispatch } from 'redux'
import { halvaneCareers } from '#/careers/routes'
import type { ListItemProps } from '#/components/lists/ListItem'
import { ROLES } from '#/core/auth/roles'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES, STACK_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import { Halvane } from '#/design/icons/Halvane'
import type { IconProps } from '#/design/icons/icon'
import { MenuBmt } from '#/design/icons/MenuBmt'
import { MenuConnections } from '#/design/icons/MenuConnections'
import { MenuDep } from '#/design/icons/MenuDep'
import { MenuFindRecruiter } from '#/design/icons/MenuFindRecruiter'
import { MenuLeaderboard } from '#/design/icons/MenuLeaderboard'
import { MenuMessages } from '#/design/icons/MenuMessages'
import { MenuProfile } from '#/design/icons/MenuProfile'
import { MenuSettings } from '#/design/icons/MenuSettings'
import { News } from '#/design/icons/News'
import { SecurityOfficer } from '#/design/icons/SecurityOfficer'
import { UnitQrCodes } from '#/design/icons/UnitQrCodes'
import type { MenuOption } from '#/navigation/pages/menuOptions'
import { Avatar } from '#/profile/Avatar'
import { fullName } from '#/profile/fullName'
import type { User } from '#/profile/records'

/**
 * The dispatch arrives when the row is pressed, so rows can be built outside components, as
 * guestProfile is.
 */
interface MenuRow {
  title: string
  detail: string
  icon: ListItemProps['icon']
  open: (dispatch: Dispatch) => void
}

/**
 * Typing the target as the parameters of navigate lets the compiler check each route together with
 * its params.
 */
type RouteArguments = Parameters<typeof navigate>

/** Texts, icon and target of each option for this user, whose record may be missing. */
export function menuRows(user: User | null, isSignedIn: boolean): Record<MenuOption, MenuRow> {
  // They have a tab for messages, everybody else has one for the recruiter finder.
  const isMember = [ROLES.RECRUITER, ROLES.DEP].some((role) => user?.roles?.includes(role))
  // For a DEP user messages open in their tab and the recruiter finder as a page that can go back.
  // With neither role, or no record, it is the reverse: a messages page and the finder's tab.
  const N = NAV_ROUTES
  // The return type demands a row for every MenuOption, so adding an option without one fails to
  // compile. The order of the keys has no effect on the menu.
  return {
    PROFILE: isSignedIn ? ownProfile(user) : guestProfile,
    VIEW_ORDERS: row('View Orders', 'View connected orders', <News />, N.VIEW_ORDERS_PAGE),
    SHARE_ORDERS: row(
      'Share Orders',
      'Share orders QR with BMT graduates',
      <News />,
      N.SHARE_ORDERS_PAGE,
    ),
    MESSAGES: row(
      'Messages',
      'Direct and Group Messaging',
      <MenuMessages />,
      isMember ? TAB_ROUTES.MESSAGES_TAB : N.MESSAGES_PAGE,
    ),
    CONNECTIONS: row(
      'Connections',
      'View and add new connections',
      <MenuConnections />,
      N.CONNECTIONS_PAGE,
    ),
    FIND_RECRUITER: row(
      'Find A Recruiter',
      'Locate a recruiter near you',
      <MenuFindRecruiter />,
      ...((isMember
        ? [N.FIND_RECRUITER_PAGE, { canNavigateBack: true }]
        : [TAB_ROUTES.FIND_RECRUITER_TAB]) as RouteArguments),
    ),
    HALVANE_CAREERS: row(
      'Halvane Careers',
      'Explore Halvane opportunities',
      <Halvane />,
      N.CAREER_CATEGORIES_PAGE,
      halvaneCareers,
    ),
    LEADERBOARD: row('Leaderboard', 'Compete with others', <MenuLeaderboard />, N.LEADERBOARD_PAGE),
    DEP: row(
      'Awaiting Training',
      'Prepare for your journey to begin',
      <MenuDep />,
      N.DEP_MENU_PAGE,
    ),
    BMT: row(
      'Basic Military Training',
      'Follow/explore the BMT experience',
      <MenuBmt />,
      N.BMT_SEARCH,
    ),
    OFFICER_TRAINING_SCHOOL: row(
      'Officer Training School',
      'Prepare for your officer training',
      <SecurityOfficer />,
      N.OFFICER_TRAINING_SCHOOL_PAGE,
    ),
    UNIT_QR_CODES: row(
      'Unit Qr Code',
      'View list of Unit QR Codes',
      <UnitQrCodes />,
      N.UNIT_QR_CODES_PAGE,
    ),
    SETTINGS: row('Settings', 'App details and configuration', <MenuSettings />, N.SETTINGS_PAGE),
  }
}

function row(
  title: string,
  detail: string,
  icon: ReactElement<IconProps>,
  ...target: RouteArguments
): MenuRow {
  // The target is kept in the closure, and the navigation action is created anew on each press.
  return { title, detail, icon, open: (dispatch) => dispatch(navigate(...target)) }
}

/**
 * Built once and shared, since it depends on no user. With initial set to false, the stack's own
 * first screen stays beneath the opened one, so going back leads there.
 */
const guestProfile = row(
  'Profile',
  'Log in or create an account',
  <MenuProfile />,
  STACK_ROUTES.AUTH_STACK,
  { screen: NAV_ROUTES.CONFIRM_NO_AUTH_PAGE, initial: false },
)

/**
 * The user can be null even when signed in, because sign-in is judged by the roles and not by the
 * record.
 */
function ownProfile(user: User | null): MenuRow {
  // An empty name falls back to "Profile" as well, which ?? would let through. The object is
  // written out instead of calling row, whose icon must be an element, while the avatar is given
  // as a function.
  return {
    title: fullName(user) || guestProfile.title,
    detail: 'Manage your profile',
    icon: user ? () => <Avatar profile={user} /> : guestProfile.icon,
    // Opens the edit page inside the profile tab, on top of that tab's first screen.
    open: (dispatch) =>
      dispatch(
        navigate(TAB_ROUTES.PROFILE_TAB, { screen: NAV_ROUTES.EDIT_PROFILE_PAGE, initial: false }),
      ),
  }
}
