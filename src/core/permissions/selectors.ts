/*
 * Looks up the stored status of one permission, with the name given by the caller or fixed in a
 * constant; the result may be undefined.
 */
import { permissions } from '#/core/permissions/actions'
import type { RootState } from '#/core/store/state'
import type { PermissionName } from '#/platform/permissions'

export const permissionSelector = (name: PermissionName) => (state: RootState) =>
  state.permissions[name]

export const locationPermissionSelector = permissionSelector(permissions.LOCATION_FOREGROUND)
export const notificationsPermissionSelector = permissionSelector(permissions.NOTIFICATION)
export const cameraRollPermissionSelector = permissionSelector(permissions.MEDIA_LIBRARY)
