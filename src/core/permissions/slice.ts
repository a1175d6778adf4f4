/*
 * Holds the last known status of each permission, which the sagas replace through SET_PERMISSION
 * and read back to decide whether to call the system.
 */
import { Record, type RecordOf } from 'immutable'
import { permissionStatus, permissionsActions, type StoredStatus } from '#/core/permissions/actions'
import { slice } from '#/core/store/slice'
import type { PermissionName } from '#/platform/permissions'

export type PermissionsState = RecordOf<{ [name in PermissionName]: StoredStatus | undefined }>

declare module '#/core/store/state' {
  interface RootState {
    permissions: PermissionsState
  }
}

const { PENDING } = permissionStatus

/**
 * The calendar starts undefined: unlike a pending one, GET_PERMISSION reads it from the system
 * even before its first request.
 */
export const PermissionsState = Record<{ [name in PermissionName]: StoredStatus | undefined }>({
  camera: PENDING,
  locationForeground: PENDING,
  notification: PENDING,
  tracking: PENDING,
  mediaLibrary: PENDING,
  calendar: undefined,
})

export const permissions = slice(PermissionsState(), (on) => {
  on.action(permissionsActions.SET_PERMISSION, (state, { permission, status }) =>
    state.set(permission, status),
  )
})
