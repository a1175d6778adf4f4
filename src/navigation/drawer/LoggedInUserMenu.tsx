/*
 * Renders the side menu of a signed-in user: shortcuts, referral buttons and the row for logging
 * out. Redux and two feature toggles supply the input of `drawerItems`, and its result is filtered
 * by role before it becomes rows. A pressed shortcut is handed to the caller through `onOpen`,
 * while logging out is dealt with here, after a confirmation.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { editDrawerTabsByRole } from '#/core/navigation/byRole'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { FEATURES } from '#/core/toggles/slice'
import { useFeatureEnabled } from '#/core/toggles/useFeatureEnabled'
import { MenuLogout } from '#/design/icons/MenuLogout'
import { DarkPalette } from '#/design/palettes'
import { ReferralButtonGroup } from '#/leads/ReferralButtonGroup'
import { confirmLogOut } from '#/navigation/confirmLogOut'
import { DrawerMenuItem } from '#/navigation/drawer/DrawerMenuItem'
import { type DrawerItem, drawerItems } from '#/navigation/drawer/items'
import { loggedInUserApplicantLabelSelector, loggedInUserSelector } from '#/profile/selectors'
import { useFilteredNavForRole } from '#/profile/useFilteredNavForRole'

/**
 * The caller closes the menu and navigates; `params` is undefined for shortcuts that have none.
 */
type LoggedInUserMenuProps = { onOpen: (target: DrawerItem['target'], params?: object) => void }

export function LoggedInUserMenu({ onOpen }: LoggedInUserMenuProps) {
  const dispatch = useDispatch()
  // May still be absent here: `SideMenu` chooses this menu by the id of the session, not by the
  // user's record.
  const user = useSelector(loggedInUserSelector)
  const applicantLabel = useSelector(loggedInUserApplicantLabelSelector)
  const hasNewQrCodes = useFeatureEnabled(FEATURES.SHOW_NEW_QR_CODES)
  const canShareOrders = useFeatureEnabled(FEATURES.ACCOUNT_LINKING)
  // A shortcut has to pass two filters: the toggles, applied inside `drawerItems`, and then the
  // role. The result is spread into an array below, since it yields pairs of key and item.
  const items = useFilteredNavForRole(
    drawerItems({ applicantLabel, hasNewQrCodes, canShareOrders }),
    editDrawerTabsByRole,
  )
  return (
    <>
      <View style={styles.divider} />
      <View style={styles.items}>
        {[...items].map(([key, { icon, title, target, params }]) => (
          <DrawerMenuItem
            key={key}
            icon={icon}
            title={title}
            onPress={() => onOpen(target, params)}
          />
        ))}
      </View>
      <ReferralButtonGroup
        theme={DarkPalette}
        loggedInUser={user}
        analyticId={NAV_ROUTES.LOGGED_IN_USER_MENU}
      />
      <View style={styles.divider} />
      <DrawerMenuItem icon={MenuLogout} title="Log Out" onPress={() => confirmLogOut(dispatch)} />
    </>
  )
}

const styles = StyleSheet.create({
  divider: { width: '100%', height: 1, backgroundColor: DarkPalette.text.menu },
  items: { flexGrow: 1 },
})
