/*
 * Lists the settings in sections, some of which depend on sign-in, a feature toggle, the build's
 * configuration or a role. Most rows navigate by way of the open helper, while the others dispatch
 * a request or open a link directly. Sign-in is read from the roles in the store, and it also
 * triggers a fetch of the notification settings. Section and Row are small layout helpers that
 * give the entries a common look, and ManifestInfo closes the page.
 */
import { type ReactNode, useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { ListItem, type ListItemProps } from '#/components/lists/ListItem'
import { ListItemDivider } from '#/components/lists/listParts'
import { lightNavigationOptions } from '#/components/navigation/options'
import { authActions } from '#/core/auth/actions'
import { ROLES } from '#/core/auth/roles'
import { lastSuccessfulLogin } from '#/core/auth/selectors'
import { cacheActions } from '#/core/cache/requests'
import { config } from '#/core/config/config'
import { handleOpenLink } from '#/core/links/links'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { storeActions } from '#/core/store/actions'
import { FEATURES } from '#/core/toggles/slice'
import { useFeatureEnabled } from '#/core/toggles/useFeatureEnabled'
import { DeleteAccount } from '#/design/drawings/DeleteAccount'
import { Alert } from '#/design/icons/Alert'
import { DesignSystem } from '#/design/icons/DesignSystem'
import { Feedback } from '#/design/icons/Feedback'
import { MenuRecruiterAccess } from '#/design/icons/MenuRecruiterAccess'
import { MenuSettings } from '#/design/icons/MenuSettings'
import { Padlock } from '#/design/icons/Padlock'
import { Research } from '#/design/icons/Research'
import { UtilityExternalLink } from '#/design/icons/UtilityExternalLink'
import { WenloGetOrdersIcon } from '#/design/icons/WenloGetOrdersIcon'
import { WhatsNew } from '#/design/icons/WhatsNew'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { confirmLogOut } from '#/navigation/confirmLogOut'
import { ManifestInfo } from '#/navigation/pages/ManifestInfo'
import { userActions } from '#/profile/requests'
import { selectUserRoles } from '#/profile/selectors'

const N = NAV_ROUTES
/**
 * Backgrounds of the palette reused as icon colours: warning marks clearing the cache, negative
 * the more drastic purge.
 */
const { warning, negative } = LightPalette.background

export function SettingsPage() {
  const dispatch = useDispatch()
  const roles = useSelector(selectUserRoles)
  // Null roles mean signed out. An empty list still counts as signed in, so such a user sees the
  // account rows but no log out button, which needs the GENERAL role.
  const isSignedIn = roles !== null
  const lastLogin = useSelector(lastSuccessfulLogin)
  // The toggle alone is not enough: the section for orders also requires sign-in.
  const canGetOrders = useFeatureEnabled(FEATURES.ACCOUNT_LINKING)

  // Runs when the page mounts and again when the sign-in state changes, so signing in while the
  // page is open fetches the settings too. After signing out it runs but dispatches nothing.
  // Depending on the boolean instead of the roles avoids another fetch when just the list of roles
  // changes.
  useEffect(() => {
    // Nobody pressed anything to start this request, so it must not cover the page with the
    // loading overlay.
    const flags = { ...noLoadingOverlay, quietOffline: true }
    if (isSignedIn) dispatch(request(userActions.FETCH_NOTIFICATION_SETTINGS, undefined, flags))
  }, [isSignedIn, dispatch])

  // Takes the route first and returns the press handler, so open(N.WHATS_NEW_PAGE) in the markup
  // navigates nowhere until the row is pressed. It suits routes without parameters, since it
  // passes none on.
  const open = (route: Parameters<typeof navigate>[0]) => () => dispatch(navigate(route))

  // The order matters: the store is asked to reset before authentication is asked to initialise,
  // so the new auth state is not requested ahead of the reset. The row for this exists only where
  // the configuration turns on purgeAppState.
  function purge() {
    dispatch(request(storeActions.RESET_STORE))
    dispatch(request(authActions.INIT_AUTH))
  }

  // Rows that need an account are left out instead of disabled, while Help and About are there for
  // everybody. Signed out, the page therefore starts with the Help section.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {isSignedIn ? (
        <Section title="Account">
          <Row
            title="Notification Settings"
            icon={<MenuSettings />}
            onPress={open(N.NOTIFICATIONS_SETTINGS_PAGE)}
          />
          <Row title="Update Password" icon={<Padlock />} onPress={open(N.UPDATE_PASSWORD_PAGE)} />
          <Row
            title="Role Request"
            icon={<MenuRecruiterAccess />}
            onPress={open(N.ROLE_REQUEST_PAGE)}
          />
        </Section>
      ) : null}
      {isSignedIn && canGetOrders ? (
        <Section title="Get Orders">
          <Row
            title="Get Orders"
            icon={<WenloGetOrdersIcon />}
            onPress={open(N.SCAN_WEEK_GROUP_PAGE)}
          />
        </Section>
      ) : null}
      {isSignedIn ? (
        <Row
          title="Delete Account"
          icon={() => <DeleteAccount size={30} style={styles.small} />}
          onPress={open(N.PROFILE_DELETE_PAGE)}
        />
      ) : null}
      <Section title="Help">
        <Row title="Send Feedback" icon={<Feedback />} onPress={open(N.SUBMIT_FEEDBACK_PAGE)} />
        <Row
          title="Clear Cache"
          icon={() => <Alert size={30} color={warning} style={styles.small} />}
          onPress={() => dispatch(request(cacheActions.CLEAR_CACHE))}
        />
        {config.features.purgeAppState ? (
          <Row
            title="Purge App State"
            icon={() => <Alert size={30} color={negative} style={styles.small} />}
            onPress={purge}
          />
        ) : null}
        {config.features.componentLibrary ? (
          <Row
            title="Component Library"
            icon={<DesignSystem />}
            onPress={open(N.COMPONENT_LIBRARY_PAGE)}
          />
        ) : null}
      </Section>
      <Section title="About">
        <Row title="What's New" icon={<WhatsNew />} onPress={open(N.WHATS_NEW_PAGE)} />
        <Row
          title="Privacy Policy / Terms and Conditions"
          icon={<Research />}
          actionIcon={<UtilityExternalLink size={18} />}
          onPress={() => handleOpenLink(`${config.urls.siteUrl}/privacyPolicy`)}
        />
      </Section>
      {roles?.includes(ROLES.GENERAL) ? (
        <View style={styles.logOut}>
          <Button variant="secondary" onPress={() => confirmLogOut(dispatch)}>
            Log Out
          </Button>
        </View>
      ) : null}
      <ManifestInfo lastSuccessfulLogin={lastLogin} />
    </ScrollView>
  )
}

SettingsPage.navigationOptions = { ...lightNavigationOptions, title: 'Settings' }

/**
 * Returns a fragment, so the heading and the rows are direct children of the scroll content and no
 * wrapper takes part in the layout.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <>
      <View style={styles.heading}>
        <Heading scale="s">{title}</Heading>
      </View>
      {children}
    </>
  )
}

/**
 * Turns a plain title into the primary text of a list item and ends with a divider, also after the
 * last row of a section. The remaining props are spread last, so a primary passed by a caller
 * would replace the one built from the title.
 */
function Row({ title, ...rest }: ListItemProps & { title: string }) {
  return (
    <>
      <ListItem primary={{ title, titleLines: 0 }} {...rest} />
      <ListItemDivider />
    </>
  )
}

/**
 * Growing content lets ManifestInfo, which grows as well, take the height left over and keep its
 * text at the bottom of a tall screen. An icon of size 30 with the margin of 1 on each side takes
 * up 32.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: LightPalette.background.level0 },
  content: { flexGrow: 1 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: Spacing.m,
    backgroundColor: LightPalette.background.level1,
  },
  // Same size as the other icons.
  small: { margin: 1 },
  logOut: { padding: Spacing.m },
})
