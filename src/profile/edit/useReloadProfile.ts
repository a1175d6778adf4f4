import { useDispatch } from 'react-redux'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { userActions } from '#/profile/requests'

/** Loads all that the profile editor shows of the user, without covering it meanwhile. */
export function useReloadProfile() {
  const dispatch = useDispatch()
  return () => {
    dispatch(request(userActions.GET_LOGGED_IN_USER, undefined, noLoadingOverlay))
    dispatch(request(userActions.GET_LOGGED_IN_USER_DATA, undefined, noLoadingOverlay))
  }
}
