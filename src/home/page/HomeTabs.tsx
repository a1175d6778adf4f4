import { useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { createTopTabs } from '#/components/navigation/createTopTabs'
import { NavigationService } from '#/core/navigation/NavigationService'
import { HOME_TAB_ROUTES } from '#/core/navigation/routes'
import type { AnyScreen } from '#/core/navigation/screen'
import { FEATURES } from '#/core/toggles/slice'
import { useFeatureEnabled } from '#/core/toggles/useFeatureEnabled'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { lazyTab } from '#/home/page/lazyTab'
import { firstTabOf, tabsOf } from '#/home/page/tabs'
import { isRecruiterSelector } from '#/profile/selectors'

const R = HOME_TAB_ROUTES

/** The code of each tab loads when it is first selected. */
const screens: Readonly<Record<string, AnyScreen>> = {
  [R.DASHBOARD]: lazyTab(async () => (await import('#/home/dashboard/DashboardTab')).DashboardTab),
  [R.ALL]: lazyTab(async () => (await import('#/home/main/MainTab')).MainTab),
  [R.VIDEOS]: lazyTab(async () => (await import('#/home/videos/VideosTab')).VideosTab),
  [R.CAREERS]: lazyTab(async () => (await import('#/careers/components/CareersTab')).CareersTab),
  [R.FAQ]: lazyTab(async () => (await import('#/home/faq/FaqTab')).FaqTab, DarkPalette),
  [R.EVENTS]: lazyTab(async () => (await import('#/home/events/EventsTab')).EventsTab),
  [R.NEWS]: lazyTab(async () => (await import('#/home/news/NewsTab')).NewsTab),
  [R.GAMES]: lazyTab(async () => (await import('#/home/games/GamesTab')).GamesTab),
  [R.LINKS]: lazyTab(async () => (await import('#/home/links/LinksTab')).LinksTab, DarkPalette),
}

/** Without the sister service's careers. */
const LegacyCareersTab = lazyTab(
  async () => (await import('#/careers/browse/LegacyCareersTab')).LegacyCareersTab,
  DarkPalette,
)

const Tabs = createTopTabs()

export function HomeTabs({ firstTab }: { firstTab?: string }) {
  const isRecruiter = useSelector(isRecruiterSelector)
  const hasSisterCareers = useFeatureEnabled(FEATURES.INCLUDE_HALVANE_CAREERS)
  const [wasRecruiter] = useState(isRecruiter)
  // At the first login the role arrives after the page.
  useEffect(() => {
    if (isRecruiter && !wasRecruiter && NavigationService.getCurrentRoute()?.name === R.ALL)
      NavigationService.navigate(R.DASHBOARD)
  }, [isRecruiter, wasRecruiter])
  const screenOf = (name: string) =>
    name === R.CAREERS && !hasSisterCareers ? LegacyCareersTab : screens[name]
  return (
    <ThemeProvider palette={LightPalette}>
      <Tabs.Navigator initialRouteName={firstTab ?? firstTabOf(isRecruiter)}>
        {tabsOf(isRecruiter).map(({ name, options }) => (
          <Tabs.Screen
            key={name}
            name={name}
            component={screenOf(name) as AnyScreen}
            options={options}
          />
        ))}
      </Tabs.Navigator>
    </ThemeProvider>
  )
}
