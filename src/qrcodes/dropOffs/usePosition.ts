import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { permissionStatus, permissions, permissionsActions } from '#/core/permissions/actions'
import { locationPermissionSelector } from '#/core/permissions/selectors'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { confirm } from '#/platform/confirm'
import { lifecycle } from '#/platform/lifecycle'
import { location, type Position } from '#/platform/location'
import { permissions as system } from '#/platform/permissions'

const permission = permissions.LOCATION_FOREGROUND

/** The phone's position, null until it is read. Requests the permission for it. */
export function usePosition() {
  const dispatch = useDispatch()
  const status = useSelector(locationPermissionSelector)
  const [position, setPosition] = useState<Position | null>(null)

  useEffect(() => {
    const read = () =>
      dispatch(request(permissionsActions.GET_PERMISSION, { permission }, noLoadingOverlay))
    read()
    // The user may come back from the settings.
    return lifecycle.watch((state) => {
      if (state === 'active') read()
    })
  }, [dispatch])

  useEffect(() => {
    const ask = () =>
      dispatch(
        request(permissionsActions.ASK_PERMISSION, { permission, force: true }, noLoadingOverlay),
      )
    if (status !== permissionStatus.GRANTED) {
      ask()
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
