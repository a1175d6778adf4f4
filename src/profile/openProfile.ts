import type { Dispatch } from 'redux'
import { NavigationService } from '#/core/navigation/NavigationService'
import { navigationActions, target } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import type { User } from '#/profile/records'

/**
 * Opens another user's profile, for lists of people. A profile of somebody else that the tab holds stays
 * beneath it, with what was changed there.
 */
export function openProfile(dispatch: Dispatch, profile: User) {
  const page = target(NAV_ROUTES.PROFILE_PAGE, { profile })
  const { NAVIGATE, PUSH } = navigationActions
  const open = NavigationService.paramsOf(NAV_ROUTES.PROFILE_PAGE)
  dispatch(request(open?.profile.id === profile.id ? NAVIGATE : PUSH, page))
}
