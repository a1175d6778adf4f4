/*
 * Describes the shortcuts of the side menu as data: an icon, a title, the route names that lead to
 * the screen and optional params. `drawerItems` puts them into a map, whose order becomes the
 * order of the rows, and then deletes what the feature toggles rule out. `LoggedInUserMenu`
 * filters the map by role, and `SideMenu` turns the target of a pressed row into a navigation.
 */
import { HOME_TAB_ROUTES, NAV_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import { BarcodeQr } from '#/design/icons/BarcodeQr'
import { FitnessCalendar } from '#/design/icons/FitnessCalendar'
import type { IconComponent } from '#/design/icons/icon'
import { LeadsList } from '#/design/icons/LeadsList'
import { LocalCalendar } from '#/design/icons/LocalCalendar'
import { MenuFitness } from '#/design/icons/MenuFitness'
import { MenuGroup } from '#/design/icons/MenuGroup'
import { MenuPhoto } from '#/design/icons/MenuPhoto'
import { MenuProgram } from '#/design/icons/MenuProgram'
import { MenuTrophy } from '#/design/icons/MenuTrophy'
import { News } from '#/design/icons/News'
import { Settings } from '#/design/icons/Settings'
import { User } from '#/design/icons/User'
import { upcomingEventFilters } from '#/qrcodes/filters'

const { HOME_TAB, MENU_TAB, PROFILE_TAB } = TAB_ROUTES
const N = NAV_ROUTES

export interface DrawerItem {
  icon: IconComponent
  title: string
  /** Route names of the navigators around the screen, then of the screen. */
  target: readonly [string, ...string[]]
  /**
   * Handed on together with `target` when the row is pressed; of the items here, only
   * `eventQrCodes` has them.
   */
  params?: object
}

type DrawerState = {
  /**
   * Title of the row for `DEP_MENU_PAGE`, the only title that is not fixed.
   */
  applicantLabel: string
  /** Recruiters find their events among their QR codes. */
  hasNewQrCodes: boolean
  /**
   * When false, the row 'Share Orders' is left out.
   */
  canShareOrders: boolean
}

/** The shortcuts of the side menu in their order; filtered by role. */
export function drawerItems({ applicantLabel, hasNewQrCodes, canShareOrders }: DrawerState) {
  // The rest parameter has the type of the target, so a call without any route name does not
  // compile.
  const item = (icon: IconComponent, title: string, ...target: DrawerItem['target']) => ({
    icon,
    title,
    target,
  })
  // A key names the shortcut, not always its screen: `TALLUX_TF_PAGE` leads to
  // `SEND_LEAD_LANDING_PAGE`, and `TALLUX_EVENTS` keeps its key with either target. Keys must
  // differ, since a repeated one would replace the earlier entry; they also become the React keys
  // of the rows.
  const items = new Map<string, DrawerItem>([
    [N.EDIT_PROFILE_PAGE, item(User, 'Profile', PROFILE_TAB, N.EDIT_PROFILE_PAGE)],
    [N.BMT_SEARCH, item(MenuPhoto, 'BMT', MENU_TAB, N.BMT_SEARCH)],
    [
      HOME_TAB_ROUTES.EVENTS,
      item(FitnessCalendar, 'Events', HOME_TAB, N.HOME_PAGE, HOME_TAB_ROUTES.EVENTS),
    ],
    [N.REFERRAL_LOG_PAGE, item(LeadsList, 'My Leads', HOME_TAB, N.REFERRAL_LOG_PAGE)],
    [N.TALLUX_TF_PAGE, item(BarcodeQr, 'Send Leads', HOME_TAB, N.SEND_LEAD_LANDING_PAGE)],
    [N.CONNECTIONS_PAGE, item(MenuGroup, 'My Connections', MENU_TAB, N.CONNECTIONS_PAGE)],
    [
      N.TALLUX_EVENTS,
      hasNewQrCodes ? eventQrCodes : item(LocalCalendar, 'My Events', HOME_TAB, N.TALLUX_EVENTS),
    ],
    [N.CAREER_GUIDE, item(MenuGroup, 'Career Guide', HOME_TAB, N.CAREER_GUIDE)],
    [
      N.FITNESS_PLAN_SELECTION_PAGE,
      item(MenuFitness, 'Fitness', MENU_TAB, N.FITNESS_PLAN_SELECTION_PAGE),
    ],
    [N.DEP_MENU_PAGE, item(MenuProgram, applicantLabel, MENU_TAB, N.DEP_MENU_PAGE)],
    [N.LEADERBOARD_PAGE, item(MenuTrophy, 'Leaderboard', N.LEADERBOARD_PAGE)],
    [N.SHARE_ORDERS_PAGE, item(News, 'Share Orders', MENU_TAB, N.SHARE_ORDERS_PAGE)],
    [N.SETTINGS_PAGE, item(Settings, 'Settings', MENU_TAB, N.SETTINGS_PAGE)],
  ])
  // Deleting keeps the order of the others. With `hasNewQrCodes` true and `canShareOrders` false,
  // both lines apply and 11 of the 13 entries remain.
  if (hasNewQrCodes) items.delete(N.TALLUX_TF_PAGE)
  if (!canShareOrders) items.delete(N.SHARE_ORDERS_PAGE)
  return items
}

/**
 * Declared after the function that reads it, which works because `drawerItems` is called once the
 * module has loaded; a call during loading would throw.
 */
const eventQrCodes: DrawerItem = {
  icon: LocalCalendar,
  title: 'My Events',
  target: [N.RECRUITING_QR_CODES_PAGE],
  params: { selectedFilters: upcomingEventFilters },
}
