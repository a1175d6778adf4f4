import { useDispatch } from 'react-redux'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { userActions } from '#/profile/requests'

/** Reloads the user's record and profile data without the loading overlay. */
export function useReloadProfile() {
  const dispatch = useDispatch()
  return () => {
    dispatch(request(userActions.GET_LOGGED_IN_USER, undefined, noLoadingOverlay))
    dispatch(request(userActions.GET_LOGGED_IN_USER_DATA, undefined, noLoadingOverlay))
  }
}
