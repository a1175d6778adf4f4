/*
 * Builds a drawer from React Navigation's `DrawerRouter` and a view of its own. The router's state
 * says whether the menu is open; a swipe, the back key and the panel's `onClose` change it by
 * dispatching drawer actions. The tabs stay rendered beneath `MenuPanel` whether it is open or
 * not. Mounting the exported component also requests a version check.
 */
import {
  createNavigatorFactory,
  DrawerActions,
  DrawerRouter,
  useNavigationBuilder,
} from '@react-navigation/core'
import { type ComponentType, type ReactNode, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { useSideSwipe } from '#/components/layout/useSideSwipe'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { accessibilityElementsHidden } from '#/core/utils/accessibility'
import { CHECK_MAIN_VERSION } from '#/core/versions/slice'
import { MenuPanel } from '#/navigation/drawer/MenuPanel'
import { TabsNavigator } from '#/navigation/tabs/TabsNavigator'
import { backKey } from '#/platform/backKey'

/** A swipe that opens the menu starts within this distance of the left edge. */
const EDGE = 32

function DrawerNavigator(props: { children: ReactNode }) {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder(
    DrawerRouter,
    props,
  )
  const close = () => navigation.dispatch(DrawerActions.closeDrawer())
  // The router adds a `drawer` entry to its history when the drawer differs from its default
  // status. No default is passed here, which means closed, so an entry means open.
  const isOpen = state.history.some(({ type }) => type === 'drawer')
  const swipe = useSideSwipe((start, distance) => {
    // Closed, a swipe to the right from 20 opens the menu, as 20 < 32, and one from 50 is refused.
    // Open, a swipe to the left closes it from any start.
    const isForMenu = isOpen ? distance < 0 : distance > 0 && start < EDGE
    if (isForMenu) navigation.dispatch(DrawerActions.toggleDrawer())
    return isForMenu
  })

  // An effect event, so that it sees the latest `navigation` without a new subscription in each
  // render. It does nothing and returns false while another screen of the parent navigator has the
  // focus.
  const pressBack = useEffectEvent(() => {
    if (!navigation.isFocused()) return false
    close()
    return true
  })
  // Subscribed only while the menu is open, so a closed one has no part in the back key.
  useEffect(() => (isOpen ? backKey.watch(() => pressBack()) : undefined), [isOpen])

  return (
    <NavigationContent>
      <View {...swipe} style={styles.fill}>
        <View {...accessibilityElementsHidden(isOpen)} style={styles.fill}>
          {state.routes.map(({ key }) => descriptors[key]?.render())}
        </View>
        <MenuPanel isOpen={isOpen} onClose={close} />
      </View>
    </NavigationContent>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })

/**
 * The cast narrows the factory's general types to the props used below.
 */
const Menu = createNavigatorFactory(DrawerNavigator)() as unknown as {
  Navigator: ComponentType<{ children: ReactNode }>
  Screen: ComponentType<{ name: string; component: ComponentType }>
}

/** The tabs with the side menu above them, for signed-in users and guests. */
export function DrawerMenuNavigator() {
  const dispatch = useDispatch()
  useEffect(() => void dispatch(request(CHECK_MAIN_VERSION)), [dispatch])
  return (
    <Menu.Navigator>
      <Menu.Screen name={NAV_ROUTES.TABS_NAVIGATOR_VIEW_ROUTE} component={TabsNavigator} />
    </Menu.Navigator>
  )
}
