import { useSelector } from 'react-redux'
import { createTopTabs } from '#/components/navigation/createTopTabs'
import { topTabBarOptions } from '#/components/navigation/TopTabBar'
import { HOME_TAB_ROUTES } from '#/core/navigation/routes'
import type { AnyScreen } from '#/core/navigation/screen'
import { FEATURES } from '#/core/toggles/requests'
import { useFeatureEnabled } from '#/core/toggles/useFeatureEnabled'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { lazyTab } from '#/home/page/lazyTab'
import { isRecruiterSelector } from '#/profile/selectors'

const R = HOME_TAB_ROUTES

const DashboardTab = lazyTab(async () => (await import('#/home/page/ComingTab')).ComingTab)
const CareersTab = lazyTab(async () => (await import('#/home/page/ComingTab')).ComingTab)
const LegacyCareersTab = lazyTab(async () => (await import('#/home/page/ComingTab')).ComingTab)

/** From left to right. The code of each loads when it is first selected. */
const tabs: readonly [name: string, label: string, component: AnyScreen][] = [
  [R.ALL, 'All', lazyTab(async () => (await import('#/home/page/ComingTab')).ComingTab)],
  [R.VIDEOS, 'Videos', lazyTab(async () => (await import('#/home/page/ComingTab')).ComingTab)],
  [R.CAREERS, 'Careers', CareersTab],
  [R.FAQ, 'FAQ', lazyTab(async () => (await import('#/home/page/ComingTab')).ComingTab)],
  [R.EVENTS, 'Events', lazyTab(async () => (await import('#/home/page/ComingTab')).ComingTab)],
  [R.NEWS, 'News', lazyTab(async () => (await import('#/home/page/ComingTab')).ComingTab)],
  [R.GAMES, 'Games', lazyTab(async () => (await import('#/home/page/ComingTab')).ComingTab)],
  [R.LINKS, 'Links', lazyTab(async () => (await import('#/home/page/ComingTab')).ComingTab)],
]

const Tabs = createTopTabs()

export function HomeTabs() {
  const isRecruiter = useSelector(isRecruiterSelector)
  const hasSisterCareers = useFeatureEnabled(FEATURES.INCLUDE_HALVANE_CAREERS)
  return (
    <ThemeProvider palette={LightPalette}>
      <Tabs.Navigator
        initialRouteName={isRecruiter ? R.DASHBOARD : R.ALL}
        screenOptions={topTabBarOptions}
      >
        {isRecruiter && (
          <Tabs.Screen
            name={R.DASHBOARD}
            component={DashboardTab}
            options={{ title: 'Dashboard' }}
          />
        )}
        {tabs.map(([name, label, component]) => (
          <Tabs.Screen
            key={name}
            name={name}
            component={component === CareersTab && !hasSisterCareers ? LegacyCareersTab : component}
            options={{ tabBarLabel: label, tabBarAccessibilityLabel: `Home Menu ${label} Option` }}
          />
        ))}
      </Tabs.Navigator>
    </ThemeProvider>
  )
}
