import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { permissionsActions } from '#/core/permissions/actions'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { lifecycle } from '#/platform/lifecycle'
import type { PermissionName } from '#/platform/permissions'

/** Updates a permission's stored status now, and when the user comes back, perhaps from the settings. */
export function useReadPermission(permission: PermissionName) {
  const dispatch = useDispatch()
  useEffect(() => {
    const read = () =>
      dispatch(request(permissionsActions.GET_PERMISSION, { permission }, noLoadingOverlay))
    read()
    return lifecycle.watch((state) => {
      if (state === 'active') read()
    })
  }, [permission, dispatch])
}
