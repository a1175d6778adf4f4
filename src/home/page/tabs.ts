/*
 * Builds the top tabs of the home page for two audiences: recruiters get a dashboard tab in front
 * of the tabs that everyone has. The shared bar options are spread first into each tab, so a tab's
 * own label or title wins over them.
 */
import { type TopTabOptions, topTabBarOptions } from '#/components/navigation/TopTabBar'
import { HOME_TAB_ROUTES } from '#/core/navigation/routes'
import { Spacing } from '#/design/tokens'

const R = HOME_TAB_ROUTES

interface HomeTab {
  name: string
  options: TopTabOptions
}

const tab = (name: string, label: string): HomeTab => ({
  name,
  options: {
    ...topTabBarOptions,
    tabBarLabel: label,
    tabBarAccessibilityLabel: `Home Menu ${label} Option`,
  },
})

const forAll: readonly HomeTab[] = [
  tab(R.ALL, 'All'),
  tab(R.VIDEOS, 'Videos'),
  tab(R.CAREERS, 'Careers'),
  tab(R.FAQ, 'FAQ'),
  tab(R.EVENTS, 'Events'),
  tab(R.NEWS, 'News'),
  tab(R.GAMES, 'Games'),
  tab(R.LINKS, 'Links'),
]
const forRecruiters: readonly HomeTab[] = [
  { name: R.DASHBOARD, options: { ...topTabBarOptions, title: 'Dashboard' } },
  ...forAll,
]

/** From left to right. */
export const tabsOf = (isRecruiter: boolean) => [...(isRecruiter ? forRecruiters : forAll)]
/**
 * Has to agree with the first entry that `tabsOf` gives for the same flag, so a change in the
 * order of the tabs needs a change here too.
 */
export const firstTabOf = (isRecruiter: boolean) => (isRecruiter ? R.DASHBOARD : R.ALL)

export const SEARCH_LABEL = 'Search Vantor App'

export const searchRowStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  paddingHorizontal: Spacing.m,
  paddingVertical: Spacing.s,
} as const
