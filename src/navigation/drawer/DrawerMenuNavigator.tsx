import {
  createNavigatorFactory,
  DrawerActions,
  DrawerRouter,
  useNavigationBuilder,
} from '@react-navigation/native'
import { type ComponentType, type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Drawer } from 'react-native-drawer-layout'
import { useDispatch } from 'react-redux'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { accessibilityElementsHidden } from '#/core/utils/accessibility'
import { CHECK_MAIN_VERSION } from '#/core/versions/requests'
import { DarkPalette, withOpacity } from '#/design/palettes'
import { useHomeStart } from '#/home/useHomeStart'
import { SideMenu } from '#/navigation/drawer/SideMenu'
import { TabsNavigator } from '#/navigation/tabs/TabsNavigator'
import { backKey } from '#/platform/backKey'

function DrawerNavigator(props: { children: ReactNode }) {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder(
    DrawerRouter,
    props,
  )
  const open = () => navigation.dispatch(DrawerActions.openDrawer())
  const close = () => navigation.dispatch(DrawerActions.closeDrawer())
  const isOpen = state.history.some(({ type }) => type === 'drawer')
  // The menu is there only while some of it can be seen.
  const [isInView, setIsInView] = useState(isOpen)
  if (isOpen && !isInView) setIsInView(true)

  const pressBack = useEffectEvent(() => {
    if (!navigation.isFocused()) return false
    close()
    return true
  })
  useEffect(() => (isOpen ? backKey.watch(() => pressBack()) : undefined), [isOpen])

  return (
    <NavigationContent>
      <Drawer
        open={isOpen}
        onOpen={open}
        onClose={close}
        onGestureStart={() => setIsInView(true)}
        onTransitionEnd={(isClosing) => setIsInView(!isClosing)}
        drawerType="front"
        drawerStyle={styles.panel}
        overlayStyle={styles.overlay}
        overlayAccessibilityLabel="Dismiss menu"
        renderDrawerContent={() =>
          isInView ? (
            // A menu that closes as it opens ends no transition, and stays where nobody sees it.
            <View {...accessibilityElementsHidden(!isOpen)} style={styles.fill}>
              <SideMenu onClose={close} />
            </View>
          ) : null
        }
      >
        <View {...accessibilityElementsHidden(isOpen)} style={styles.fill}>
          {state.routes.map(({ key }) => descriptors[key]?.render())}
        </View>
      </Drawer>
    </NavigationContent>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  panel: { width: '80%', backgroundColor: withOpacity(DarkPalette.background.cover, 1) },
  overlay: { backgroundColor: DarkPalette.background.overlay },
})

const Menu = createNavigatorFactory(DrawerNavigator)() as unknown as {
  Navigator: ComponentType<{ children: ReactNode }>
  Screen: ComponentType<{ name: string; component: ComponentType }>
}

/** The signed-in world, which guests see too. */
export function DrawerMenuNavigator() {
  const dispatch = useDispatch()
  useEffect(() => void dispatch(request(CHECK_MAIN_VERSION)), [dispatch])
  useHomeStart()
  return (
    <Menu.Navigator>
      <Menu.Screen name={NAV_ROUTES.TABS_NAVIGATOR_VIEW_ROUTE} component={TabsNavigator} />
    </Menu.Navigator>
  )
}
