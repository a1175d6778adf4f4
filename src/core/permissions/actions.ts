import { actionType, requestType } from '#/core/requests/requestType'
import type { PermissionName, PermissionStatus } from '#/platform/permissions'

export const permissions = {
  CAMERA: 'camera',
  MEDIA_LIBRARY: 'mediaLibrary',
  NOTIFICATION: 'notification',
  CALENDAR: 'calendar',
  LOCATION_FOREGROUND: 'locationForeground',
  TRACKING: 'tracking',
} as const satisfies Record<string, PermissionName>

/** The system's status of a permission, or "pending" until it is first requested. */
export type StoredStatus = PermissionStatus | 'pending'

export const permissionStatus = {
  PENDING: 'pending',
  DENIED: 'denied',
  GRANTED: 'granted',
  UNDETERMINED: 'undetermined',
} as const satisfies Record<string, StoredStatus>

export const permissionsActions = {
  /** `force` requests it from the system again although a stored status exists. */
  ASK_PERMISSION: requestType<{ permission: PermissionName; force?: boolean }>('ASK_PERMISSION'),
  /** The same, with a toast when it is denied. */
  REQUIRE_PERMISSION: requestType<{ permission: 'calendar' | 'mediaLibrary' }>(
    'REQUIRE_PERMISSION',
  ),
  GET_PERMISSION: requestType<{ permission: PermissionName }>('GET_PERMISSION'),
  SET_PERMISSION: actionType<{ permission: PermissionName; status: StoredStatus }>(
    'SET_PERMISSION',
  ),
}
