/*
 * Tells the user which address the email goes to and lets them ask for it, or ask again. Whether
 * it was requested is read from the store and not kept here, so the picture, the text and the
 * button label change together when `selectHasRequestedRoleUpdate` does. The button dispatches the
 * same request in both cases.
 */
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { lightNavigationOptions } from '#/components/navigation/options'
import { request } from '#/core/requests/request'
import { EmptyStateConnectionsPending } from '#/design/icons/EmptyStateConnectionsPending'
import { EmptyStateConnectionsRequest } from '#/design/icons/EmptyStateConnectionsRequest'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { userActions } from '#/profile/requests'
import { loggedInUserSelector, selectHasRequestedRoleUpdate } from '#/profile/selectors'

/** Requests an email with instructions: roles are granted outside the app. */
export function RoleRequestPage() {
  const dispatch = useDispatch()
  const user = useSelector(loggedInUserSelector)
  const isSent = useSelector(selectHasRequestedRoleUpdate)
  // `||` and not `??`, so that an empty `contactEmail` falls back to `email` just as a missing one
  // does.
  const mailbox = user?.contactEmail || user?.email
  // Capitalized, because JSX takes a lowercase tag for a built-in element and not for a variable
  // that holds a component.
  const Picture = isSent ? EmptyStateConnectionsPending : EmptyStateConnectionsRequest
  // Keeps the button visible on a small screen.
  const size = Math.min(300, useWindowDimensions().height * 0.36)
  // A window 700 high gives a picture of 252, and from about 834 on it stays at 300. The hook
  // renders the page again when the window changes, so the size follows a rotation.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Picture size={size} role="img" accessibilityLabel="Request Icon" />
      <Text
        accessibilityRole="header"
        accessibilityLabel="Role Request"
        weight="heading"
        scale="xl"
        tone="contrast"
        style={styles.title}
      >
        Role Request
      </Text>
      <Text accessibilityLabel="Subheader" weight="subheading" scale="m" style={styles.centered}>
        {isSent
          ? `An email has been sent to ${mailbox} to start the role request process. Please follow the instructions in the email to continue.`
          : `Send an email to ${mailbox} to request a role for use within Vantor.`}
      </Text>
      <Button
        accessibilityLabel="Request Role Button"
        onPress={() => dispatch(request(userActions.REQUEST_ROLE_UPDATE))}
      >
        {isSent ? 'Resend Email' : 'Request Role'}
      </Button>
    </ScrollView>
  )
}

RoleRequestPage.navigationOptions = { ...lightNavigationOptions, title: 'Role Request' }

/**
 * `flexGrow` and not a fixed height: the content is centered when it is short and scrolls when
 * large text makes it taller than the page.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: LightPalette.background.level0 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.m,
    padding: Spacing.l,
  },
  title: { textAlign: 'center', textTransform: 'uppercase' },
  centered: { textAlign: 'center' },
})
