import { takeLatest } from 'typed-redux-saga'
import { authActions, type TokenGrant } from '#/core/auth/actions'
import { decodeToken } from '#/core/auth/tokens'
import { reporter } from '#/core/reporting/reporter'
import { type Action, successType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { whenIdle } from '#/core/utils/whenIdle'

/** Sets the user of error reports from the token of the last start, sign-in or sign-out. */
function registerUser({ payload }: Action<{ payload?: TokenGrant }>) {
  const { id, email } = decodeToken(payload?.token) ?? {}
  reporter.setUser(id ? { email, id, username: email } : null)
}

/** Loads the client of error reporting when the app is idle, and keeps the user of reports up to date. */
export function* reportingSagas(): SagaGenerator {
  const { INIT_AUTH, CLEAR_AUTH, CREATE_ACCOUNT, LOGIN_LOCAL } = authActions
  for (const type of [INIT_AUTH, CLEAR_AUTH, CREATE_ACCOUNT, LOGIN_LOCAL])
    yield* takeLatest(successType(type), registerUser)
  whenIdle(() => void reporter.load())
}
