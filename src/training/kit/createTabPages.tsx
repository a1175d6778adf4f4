import { createTopTabs } from '#/components/navigation/createTopTabs'
import { topTabBarOptions } from '#/components/navigation/TopTabBar'
import type { AnyScreen } from '#/core/navigation/screen'

/** A screen of pages side by side, under the app's dark tab bar; the first is shown first. */
export function createTabPages(...pages: { name: string; title: string; component: AnyScreen }[]) {
  const Tabs = createTopTabs()
  return () => (
    <Tabs.Navigator initialRouteName={pages[0]?.name} screenOptions={topTabBarOptions}>
      {pages.map(({ name, title, component }) => (
        <Tabs.Screen key={name} name={name} component={component} options={{ title }} />
      ))}
    </Tabs.Navigator>
  )
}
