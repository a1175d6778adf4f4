import { useEffect, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { permissionStatus, permissions, permissionsActions } from '#/core/permissions/actions'
import { locationPermissionSelector } from '#/core/permissions/selectors'
import { useReadPermission } from '#/core/permissions/useReadPermission'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { confirm } from '#/platform/confirm'
import { location, type Position } from '#/platform/location'
import { permissions as system } from '#/platform/permissions'

const permission = permissions.LOCATION_FOREGROUND

/** The phone's position, null until it is read. Requests the permission for it. */
export function usePosition() {
  const dispatch = useDispatch()
  const status = useSelector(locationPermissionSelector)
  const hasAsked = useRef(false)
  const [position, setPosition] = useState<Position | null>(null)
  useReadPermission(permission)

  useEffect(() => {
    const ask = () =>
      dispatch(
        request(permissionsActions.ASK_PERMISSION, { permission, force: true }, noLoadingOverlay),
      )
    if (status !== permissionStatus.GRANTED) {
      // A refusal changes the status. Asked again at once, Android takes the next one as final.
      if (!hasAsked.current) ask()
      hasAsked.current = true
      if (status === permissionStatus.DENIED) void offerSettings()
      return
    }

    // Finding a position can take longer than the user stays on the page.
    let isOver = false
    async function find() {
      try {
        const found = await location.current()
        if (!isOver) setPosition(found)
      } catch {
        if (isOver || !(await offerRetry())) return
        ask()
        await find()
      }
    }
    void find()
    return () => {
      isOver = true
    }
  }, [status, dispatch])

  return position
}

async function offerRetry() {
  return confirm({
    title: 'Geolocation Error',
    message: 'Your position could not be found. Location services may be off, or out of reach.',
    no: 'Dismiss',
    yes: 'Try Again',
  })
}

async function offerSettings() {
  const isConfirmed = await confirm({
    title: 'Geolocation Error',
    message:
      'Location permissions are required to add a new drop off location. Please enable location permissions in your device settings.',
    no: 'Dismiss',
    yes: 'Open Settings',
  })
  if (isConfirmed) await system.openSettings()
}
