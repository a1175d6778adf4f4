import type { Dispatch } from 'redux'
import { push } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { User } from '#/profile/records'

/**
 * Opens another user's profile, for lists of people. A profile of somebody else that the tab holds stays
 * beneath it, with what was changed there.
 */
export function openProfile(dispatch: Dispatch, profile: User) {
  dispatch(push(NAV_ROUTES.PROFILE_PAGE, { profile }))
}
