/*
 * Draws the contents of the side menu: the user's names, a button to close it, and the shortcuts
 * for a signed-in user or the invitation for a guest. Both kinds of menu report a press through
 * the same `open` function, which closes the menu and navigates. The padding adds the insets of
 * the device, since the panel takes the full height of the screen.
 */
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { FocusTrap } from '#/components/dialogs/FocusTrap'
import { selectSessionUserId } from '#/core/auth/selectors'
import { NavigationService } from '#/core/navigation/NavigationService'
import { MenuClose } from '#/design/icons/MenuClose'
import { Spacing } from '#/design/tokens'
import { GeneralUserMenu } from '#/navigation/drawer/GeneralUserMenu'
import type { DrawerItem } from '#/navigation/drawer/items'
import { LoggedInUserMenu } from '#/navigation/drawer/LoggedInUserMenu'
import { showStatusBarOnDark } from '#/navigation/statusBar'
import { loggedInUserSelector } from '#/profile/selectors'

export function SideMenu({ onClose }: { onClose: () => void }) {
  const { top, bottom } = useSafeAreaInsets()
  // The session's id alone decides which menu appears. While the user's record is absent, a
  // signed-in user gets the full menu with the names left blank.
  const isSignedIn = useSelector(selectSessionUserId) !== null
  const user = useSelector(loggedInUserSelector)
  // Passed as the effect itself, so what it returns is the cleanup. React runs no effects in a
  // hidden `Activity`, so the prerendered menu leaves the status bar alone until it comes into
  // view.
  useEffect(showStatusBarOnDark, [])

  function open(target: DrawerItem['target'], params?: object) {
    // Turns the list of route names into one navigation: `name` is the route to go to, and
    // `nested` carries the rest of the way as its params.
    const { name, params: nested } = NavigationService.createDeepNavigationAction(target, params)
    // This only starts the slide out. `MenuPanel` keeps the menu mounted for its duration, so the
    // navigation on the next line happens beneath the moving panel and does not wait for it.
    onClose()
    NavigationService.navigate(name, nested)
  }

  return (
    <FocusTrap accessibilityLabel="Menu" style={styles.frame}>
      <ScrollView
        bounces={false}
        contentContainerStyle={[
          styles.menu,
          { paddingTop: top + Spacing.m, paddingBottom: bottom + Spacing.m },
        ]}
      >
        <View style={styles.header}>
          <View style={styles.names}>
            {user ? (
              <>
                <Text
                  weight="heading"
                  scale="l"
                  numberOfLines={1}
                  accessibilityLabel="Drawer Logged In User First Name"
                >
                  {user.firstName}
                </Text>
                <Text
                  weight="heading"
                  scale="l"
                  numberOfLines={1}
                  accessibilityLabel="Drawer Logged In User Last Name"
                >
                  {user.lastName}
                </Text>
              </>
            ) : null}
          </View>
          <Button
            variant="ghost"
            accessibilityLabel="Close Drawer"
            style={styles.close}
            onPress={onClose}
          >
            <MenuClose size={20} />
          </Button>
        </View>
        {isSignedIn ? <LoggedInUserMenu onOpen={open} /> : <GeneralUserMenu onOpen={open} />}
      </ScrollView>
    </FocusTrap>
  )
}

/**
 * With `flexGrow` on the content, a short menu still fills the height. The list in
 * `LoggedInUserMenu` grows into the free space and so pushes the row for logging out to the
 * bottom, while a long menu scrolls.
 */
const styles = StyleSheet.create({
  frame: { flex: 1 },
  menu: { flexGrow: 1, paddingHorizontal: Spacing.l, gap: Spacing.m },
  header: { flexDirection: 'row', alignItems: 'center' },
  names: { flex: 1 },
  // Its cross stands on the edge that the rows end on.
  close: { width: Spacing.xl, marginRight: -Spacing.s },
})
