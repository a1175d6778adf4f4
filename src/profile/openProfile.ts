import type { Dispatch } from 'redux'
import { navigationActions, target } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import type { User } from '#/profile/records'

/**
 * Opens another user's profile, for lists of people. A profile of somebody else that the tab holds stays
 * beneath it, with what was changed there.
 */
export function openProfile(dispatch: Dispatch, profile: User) {
  dispatch(request(navigationActions.PUSH, target(NAV_ROUTES.PROFILE_PAGE, { profile })))
}
