import {
  createNavigatorFactory,
  TabActions,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/core'
import { type ComponentType, type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TopTabBar, type TopTabOptions } from '#/components/navigation/TopTabBar'
import { TopTabPages } from '#/components/navigation/TopTabPages'
import type { AnyScreen } from '#/core/navigation/screen'

type Props = Pick<TabRouterOptions, 'initialRouteName' | 'backBehavior'> & {
  screenOptions?: TopTabOptions
  children: ReactNode
}

function TopTabNavigator(props: Props) {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder(TabRouter, {
    backBehavior: 'none',
    ...props,
  })
  const focused = state.routes[state.index]
  // Tabs are mounted when they are first selected.
  const [seen, setSeen] = useState<readonly string[]>([])
  if (focused && !seen.includes(focused.key)) setSeen([...seen, focused.key])

  // With its parameters, such as the filters of a list, which `jumpTo` would drop. `navigate` keeps them, but a late
  // swipe event would bring back a page that the user has left.
  const show = (name: string) => {
    const params = state.routes.find((route) => route.name === name)?.params
    navigation.dispatch(TabActions.jumpTo(name, params))
  }
  const tabs = state.routes.map(({ key, name }) => ({
    name,
    options: descriptors[key]?.options as TopTabOptions,
  }))
  return (
    <NavigationContent>
      <View style={styles.fill}>
        <TopTabBar tabs={tabs} selected={state.index} onPress={show} />
        <TopTabPages
          selected={state.index}
          onSelect={(index) => show(state.routeNames[index] ?? '')}
          pages={state.routes.map(({ key }) => ({
            key,
            content: seen.includes(key) ? descriptors[key]?.render() : null,
          }))}
        />
      </View>
    </NavigationContent>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })

/** Pages side by side under a bar with their names. */
export const createTopTabs = createNavigatorFactory(TopTabNavigator) as unknown as () => {
  Navigator: ComponentType<Props>
  Screen: ComponentType<{
    name: string
    component: AnyScreen
    options?: TopTabOptions
  }>
}
