/*
 * Asks the user first and dispatches the `CLEAR_AUTH` request only after a yes; with any other
 * answer nothing is dispatched.
 */
import type { Dispatch } from 'redux'
import { authActions } from '#/core/auth/actions'
import { request } from '#/core/requests/request'
import { confirm } from '#/platform/confirm'

export async function confirmLogOut(dispatch: Dispatch) {
  const isConfirmed = await confirm({
    title: 'Logout',
    message: 'Are you sure you want to logout?',
    no: 'Cancel',
    yes: 'Logout',
  })
  if (isConfirmed) dispatch(request(authActions.CLEAR_AUTH))
}
