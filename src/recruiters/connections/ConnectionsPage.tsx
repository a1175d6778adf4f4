/*
 * Puts the accepted connections and the requests into two tabs and holds the tray for managing a
 * person's groups beside them. A row deep in a tab opens the tray through the ManageGroups
 * context, whose function is provided here. Whether the tray is open lives in the store, whom it
 * is for in this page's state. The header's button offers three ways to connect with somebody new.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { CornerButton } from '#/components/base/CornerButton'
import { Badge } from '#/components/layout/Badge'
import { createTopTabs } from '#/components/navigation/createTopTabs'
import { topTabBarOptions } from '#/components/navigation/TopTabBar'
import { MANAGE_GROUPS_PANEL_OPEN } from '#/components/panels/SettingsPanel'
import { setTrayOpen, usePageTray } from '#/components/panels/tray'
import { showActionSheet } from '#/components/sheets/showActionSheet'
import { navigate } from '#/core/navigation/requests'
import { CONNECTIONS_TAB_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { accessibilityElementsHidden } from '#/core/utils/accessibility'
import { Connect } from '#/design/icons/Connect'
import { Edit } from '#/design/icons/Edit'
import { QrCode } from '#/design/icons/QrCode'
import { Share } from '#/design/icons/Share'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { IconSizes } from '#/design/tokens'
import { messageActions } from '#/messaging/requests'
import type { User } from '#/profile/records'
import { ConnectionsList } from '#/recruiters/connections/ConnectionsList'
import { ManageGroups, ManageGroupsTray } from '#/recruiters/connections/ManageGroupsTray'
import { CONNECTION_TYPES } from '#/recruiters/connections/records'
import { getRequestedConnections } from '#/recruiters/connections/selectors'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['CONNECTIONS_PAGE']>

const Tabs = createTopTabs()
/**
 * Defined outside the page so that each tab keeps the same component type. An inline function
 * would be a new type on each render of the page, and the lists would be remounted, losing their
 * scroll position.
 */
const Connected = () => <ConnectionsList type={CONNECTION_TYPES.CONNECTED} />
const Requests = () => <ConnectionsList type={CONNECTION_TYPES.REQUESTS} />

/** Whom the user is connected with, and who waits for an approval. */
export function ConnectionsPage({ navigation }: PageProps) {
  const dispatch = useDispatch()
  const isTrayOpen = usePageTray(MANAGE_GROUPS_PANEL_OPEN, navigation)
  // Never set back to null: after closing, the tray keeps the last person until another one is
  // chosen.
  const [person, setPerson] = useState<User | null>(null)
  // Passed down by context, since the navigator creates the tabs' screens and they take no props
  // from this page.
  const manageGroups = (user: User) => {
    setPerson(user)
    // Sent at each opening, because the tray reads the person's chatrooms from the store to show
    // which groups the person is already in. The tray does not wait for the answer.
    dispatch(request(messageActions.GET_USERS_CHATROOMS, { user }))
    dispatch(setTrayOpen(MANAGE_GROUPS_PANEL_OPEN, true))
  }
  // The tray is a sibling of the tabs, not a child: while it is open the tabs are hidden from
  // screen readers, and that must not hide the tray as well.
  return (
    <View style={styles.page}>
      <View style={styles.tabs} {...accessibilityElementsHidden(isTrayOpen)}>
        <ManageGroups value={manageGroups}>
          <Tabs.Navigator screenOptions={{ ...topTabBarOptions, tabBarScrollEnabled: false }}>
            <Tabs.Screen
              name={CONNECTIONS_TAB_ROUTES.CONNECTED}
              component={Connected}
              options={{ title: 'Connected' }}
            />
            <Tabs.Screen
              name={CONNECTIONS_TAB_ROUTES.REQUESTS}
              component={Requests}
              options={{ title: 'Requests', tabBarIcon: () => <ConnectionsBadge /> }}
            />
          </Tabs.Navigator>
        </ManageGroups>
      </View>
      <ManageGroupsTray open={isTrayOpen} person={person} />
    </View>
  )
}

ConnectionsPage.navigationOptions = {
  title: 'Connections',
  gestureEnabled: false,
  // An element and not a plain handler, because these static options cannot use hooks; the button
  // gets its dispatch itself.
  headerRight: () => <AddConnectionButton />,
  palette: LightPalette,
}

/**
 * A component of its own, so that a changed number of requests renders the badge again and not the
 * whole page.
 */
function ConnectionsBadge() {
  // Counts the requests that the user has received, not those sent: one received and three sent
  // give '1'. With none there is no badge rather than a zero.
  const { length } = useSelector(getRequestedConnections)
  return length ? <Badge>{String(length)}</Badge> : null
}

function AddConnectionButton() {
  const dispatch = useDispatch()
  const actions = [
    {
      title: 'Share Your Code',
      icon: <Share />,
      action: () => dispatch(navigate(NAV_ROUTES.SHARE_CODE_PAGE)),
    },
    {
      title: 'Enter A Code',
      icon: <Edit />,
      action: () => dispatch(navigate(NAV_ROUTES.ENTER_CODE_PAGE)),
    },
    {
      title: 'Scan A Code',
      icon: <QrCode />,
      action: () => dispatch(navigate(NAV_ROUTES.SCAN_CODE_PAGE)),
    },
  ]
  // The promise of the sheet is dropped on purpose, as each action dispatches its own navigation
  // and nothing here depends on the choice.
  return (
    <CornerButton
      accessibilityLabel="Add Connection"
      onPress={() => void showActionSheet({ actions })}
    >
      <Connect size={IconSizes.m} color={DarkPalette.text.default} />
    </CornerButton>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
  tabs: { flex: 1 },
})
