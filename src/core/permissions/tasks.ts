import { call, put, select } from 'typed-redux-saga'
import { permissionStatus, permissionsActions, type StoredStatus } from '#/core/permissions/actions'
import { permissionSelector } from '#/core/permissions/selectors'
import { everyRequest } from '#/core/requests/register'
import { action } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import { SafeSaga } from '#/core/requests/SafeSaga'
import { SagaError } from '#/core/requests/SagaError'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { type PermissionName, permissions } from '#/platform/permissions'

const setPermission = (permission: PermissionName, status: StoredStatus) =>
  action(permissionsActions.SET_PERMISSION, { permission, status })

/** Requests a permission from the user, unless a stored status exists. */
export const askForPermission = new SafeSaga(
  permissionsActions.ASK_PERMISSION,
  function* ({ params: { permission, force } }): SagaGenerator {
    const stored = yield* select(permissionSelector(permission))
    const isAnswered = stored === permissionStatus.GRANTED || stored === permissionStatus.DENIED
    const status = isAnswered && !force ? stored : yield* call(permissions.ask, permission)
    yield* put(setPermission(permission, status))
  },
)

/** Reads the current status. A permission that was never requested stays pending. */
const getPermission = new SafeSaga(
  permissionsActions.GET_PERMISSION,
  function* ({ params: { permission } }): SagaGenerator {
    const stored = yield* select(permissionSelector(permission))
    const isPending = stored === permissionStatus.PENDING
    const status = isPending ? stored : yield* call(permissions.read, permission)
    yield* put(setPermission(permission, status))
  },
)

/**
 * Requests a permission and returns its status. A failed request counts as denied. Without `force`, one
 * that was denied once stays denied, also when the user has allowed it in the phone's settings since.
 */
export function* permissionAnswer(
  permission: PermissionName,
  force = true,
): SagaGenerator<StoredStatus> {
  try {
    yield* runAsyncSaga(permissionsActions.ASK_PERMISSION, { permission, force })
  } catch {
    return permissionStatus.DENIED
  }
  return (yield* select(permissionSelector(permission))) ?? permissionStatus.DENIED
}

const SERVICES = { calendar: 'Calendar services', mediaLibrary: 'Photos permissions' }

/** What the user reads when a permission is denied. */
export const deniedError = (permission: keyof typeof SERVICES) =>
  new SagaError({
    title: `${SERVICES[permission]} are disabled`,
    message: `Enable ${SERVICES[permission].toLowerCase()} in your device settings to use this feature`,
  })

/** Requests a permission without which the saga can't go on. */
export function* requirePermission(permission: keyof typeof SERVICES): SagaGenerator {
  if ((yield* permissionAnswer(permission)) !== permissionStatus.GRANTED)
    throw deniedError(permission)
}

const needPermission = new SafeSaga(
  permissionsActions.REQUIRE_PERMISSION,
  function* ({ params: { permission } }): SagaGenerator {
    yield* requirePermission(permission)
  },
)

export function* permissionSagas(): SagaGenerator {
  yield* everyRequest(askForPermission, needPermission, getPermission)
}
