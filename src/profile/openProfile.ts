import type { Dispatch } from 'redux'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { action } from '#/core/requests/requestType'
import type { User } from '#/profile/records'
import { userActions } from '#/profile/requests'

/** Opens another user's profile, for lists of people. The page reads the user from the store. */
export function openProfile(dispatch: Dispatch, user: User) {
  dispatch(action(userActions.SET_SELECTED_USER, { user }))
  dispatch(navigate(NAV_ROUTES.PROFILE_PAGE, { profile: user }))
}
