import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { authActions } from '#/core/auth/actions'
import { commonActions } from '#/core/common/actions'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { lifecycle } from '#/platform/lifecycle'

/** Starts what a user's stay in the app begins with, and catches up when they come back to it. */
export function useHomeStart() {
  const dispatch = useDispatch()
  useEffect(() => {
    dispatch(request(authActions.INIT_AUTH, undefined, noLoadingOverlay))
    dispatch({ type: authActions.HOMEPAGE_LOADED })
    let last = lifecycle.state()
    return lifecycle.watch((state) => {
      if (last === 'background' && state === 'active')
        dispatch(request(commonActions.APP_BROUGHT_TO_FOREGROUND, undefined, noLoadingOverlay))
      last = state
    })
  }, [dispatch])
}
