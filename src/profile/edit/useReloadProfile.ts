import { useDispatch, useSelector } from 'react-redux'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { userActions } from '#/profile/requests'
import { isRecruiterSelector, loggedInUserIdSelector } from '#/profile/selectors'

/** Reloads the user's record, profile data and history without the loading overlay. */
export function useReloadProfile() {
  const dispatch = useDispatch()
  const id = useSelector(loggedInUserIdSelector)
  const isRecruiter = useSelector(isRecruiterSelector)
  return () => {
    dispatch(request(userActions.GET_LOGGED_IN_USER, undefined, noLoadingOverlay))
    dispatch(request(userActions.GET_LOGGED_IN_USER_DATA, undefined, noLoadingOverlay))
    if (id && isRecruiter)
      dispatch(request(userActions.FETCH_RECRUITER_EXPERIENCE_DATA, { id }, noLoadingOverlay))
  }
}
