import { call, put, select } from 'typed-redux-saga'
import { permissionStatus, permissionsActions, type StoredStatus } from '#/core/permissions/actions'
import { permissionSelector } from '#/core/permissions/selectors'
import { everyRequest } from '#/core/requests/register'
import { action } from '#/core/requests/requestType'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import { SafeSaga } from '#/core/requests/SafeSaga'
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

/** Requests a permission and returns its status. A failed request counts as denied. */
export function* permissionAnswer(
  permission: PermissionName,
  force = false,
): SagaGenerator<StoredStatus> {
  try {
    yield* runAsyncSaga(permissionsActions.ASK_PERMISSION, { permission, force })
  } catch {
    return permissionStatus.DENIED
  }
  return (yield* select(permissionSelector(permission))) ?? permissionStatus.DENIED
}

export function* permissionSagas(): SagaGenerator {
  yield* everyRequest(askForPermission, getPermission)
}
