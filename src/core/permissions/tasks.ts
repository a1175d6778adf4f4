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

/** Asks the user, who may have answered for good before. */
export const askForPermission = new SafeSaga(
  permissionsActions.ASK_PERMISSION,
  function* ({ params: { permission, force } }): SagaGenerator {
    const stored = yield* select(permissionSelector(permission))
    const isAnswered = stored === permissionStatus.GRANTED || stored === permissionStatus.DENIED
    const status = isAnswered && !force ? stored : yield* call(permissions.ask, permission)
    yield* put(setPermission(permission, status))
  },
)

/** Reads what the user allows now. What was never asked for is left unread. */
export const getPermission = new SafeSaga(
  permissionsActions.GET_PERMISSION,
  function* ({ params: { permission } }): SagaGenerator {
    const stored = yield* select(permissionSelector(permission))
    const isPending = stored === permissionStatus.PENDING
    const status = isPending ? stored : yield* call(permissions.read, permission)
    yield* put(setPermission(permission, status))
  },
)

/** Asks for a permission and waits for the answer. An ask that fails counts as a refusal. */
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
