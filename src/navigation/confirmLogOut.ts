import type { Dispatch } from 'redux'
import { authActions } from '#/core/auth/actions'
import { request } from '#/core/requests/request'
import { alert } from '#/platform/alert'

export async function confirmLogOut(dispatch: Dispatch) {
  const pressed = await alert.show({
    title: 'Logout',
    message: 'Are you sure you want to logout?',
    buttons: [{ text: 'Cancel', style: 'cancel' }, { text: 'Logout' }],
  })
  if (pressed === 1) dispatch(request(authActions.CLEAR_AUTH))
}
