/*
 * Shows a switch for each notification setting that follows from the user's roles and applicant
 * label, and disables them while the permission for notifications is not granted. On mount the
 * page asks for a missing permission; until it is granted, a button leads to the phone's settings.
 * A switch keeps no state of its own: a change is dispatched as a request, and the position is
 * worked out from the stored settings and the updates being tracked.
 */
import { useEffect, useEffectEvent } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { VNSwitch } from '#/components/form/VNSwitch'
import { createTrackedLoadsSelector } from '#/core/common/selectors'
import { permissionStatus, permissions, permissionsActions } from '#/core/permissions/actions'
import { notificationsPermissionSelector } from '#/core/permissions/selectors'
import { useReadPermission } from '#/core/permissions/useReadPermission'
import { request } from '#/core/requests/request'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { notificationTypesFromRoles } from '#/messaging/notifications/settings'
import { permissions as phonePermissions } from '#/platform/permissions'
import { userActions } from '#/profile/requests'
import {
  loggedInUserApplicantLabelSelector,
  loggedInUserSelector,
  selectNotificationSettings,
} from '#/profile/selectors'

const permission = permissions.NOTIFICATION

/** Which push notifications the user gets. */
export function NotificationSettingsPage() {
  const dispatch = useDispatch()
  // Any status other than GRANTED counts as not allowed, so the warning shows and the switches
  // stay disabled for those too.
  const isAllowed = useSelector(notificationsPermissionSelector) === permissionStatus.GRANTED
  const roles = useSelector(loggedInUserSelector)?.roles
  const settings = notificationTypesFromRoles(
    roles,
    useSelector(loggedInUserApplicantLabelSelector),
  )
  useReadPermission(permission)
  // As an effect event this reads the `isAllowed` of the latest render, though the effect that
  // calls it lists no dependencies.
  const askForPermission = useEffectEvent(() => {
    if (!isAllowed) dispatch(request(permissionsActions.ASK_PERMISSION, { permission }))
  })
  // Runs on mount only, so a permission that is withdrawn while the page is open does not bring up
  // the question again.
  useEffect(() => askForPermission(), [])

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {!isAllowed && (
        <View style={styles.warning}>
          <Text style={styles.centred}>
            Notification Settings for this app have been disabled. Please enable them to edit.
          </Text>
          <Button onPress={() => void phonePermissions.openSettings('notifications')}>
            Open Settings
          </Button>
        </View>
      )}
      {settings.map(({ key, label }) => (
        <NotificationSettingsToggle key={key} name={key} label={label} disabled={!isAllowed} />
      ))}
    </ScrollView>
  )
}

NotificationSettingsPage.navigationOptions = {
  title: 'Notification Settings',
  palette: LightPalette,
}

const selectUpdates = createTrackedLoadsSelector(userActions.UPDATE_NOTIFICATION_SETTING)

type ToggleProps = { name: string; label: string; disabled: boolean }

/** Shows the stored value, and the new one while it is being stored. */
function NotificationSettingsToggle({ name, label, disabled }: ToggleProps) {
  const dispatch = useDispatch()
  // Only a stored `false` means off. A setting that was never stored is `undefined` and counts as
  // on.
  const isStored = useSelector(selectNotificationSettings)[name] !== false
  const updates = useSelector(selectUpdates)
  // A tracked update overrides the stored value: with `false` stored and `name.true` tracked, the
  // switch is already on. If both updates are tracked at once, `name.false` wins.
  const isOn = (updates.includes(`${name}.true`) || isStored) && !updates.includes(`${name}.false`)
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <VNSwitch
        testID={`notification-setting-${name}`}
        accessibilityLabel={label}
        disabled={disabled}
        value={isOn}
        onValueChange={(isEnabled) => {
          const setting = { isEnabled, settingType: name }
          // Must keep the form that `isOn` searches for, the name, a dot and the new value.
          // Otherwise the switch would show the stored value until the update is done.
          const loadId = `${name}.${isEnabled}`
          dispatch(request(userActions.UPDATE_NOTIFICATION_SETTING, setting, { loadId }))
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
  content: { flexGrow: 1 },
  warning: { gap: Spacing.m, padding: Spacing.m },
  centred: { textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 64,
    paddingHorizontal: Spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: LightPalette.background.accent,
  },
  label: { maxWidth: '80%' },
})
