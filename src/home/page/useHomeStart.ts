import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { authActions } from '#/core/auth/actions'
import { commonActions } from '#/core/common/actions'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { appQuestionsActions } from '#/home/questionnaire/requests'
import { searchActions } from '#/home/search/requests'
import { lifecycle } from '#/platform/lifecycle'
import { awaitingTrainingActions } from '#/training/requests'

/**
 * Requests what every stay in the app begins with, and refreshes it when the user comes back. Returns
 * the app's state: in the foreground or not.
 */
export function useHomeStart() {
  const dispatch = useDispatch()
  const [appState, setAppState] = useState(lifecycle.state)

  useEffect(() => {
    // Its success also loads messages, notifications and connections.
    dispatch(request(authActions.INIT_AUTH, undefined, noLoadingOverlay))
    dispatch({ type: authActions.HOMEPAGE_LOADED })
    dispatch(request(searchActions.SEARCH))
    dispatch(request(awaitingTrainingActions.FETCH_PACKING_LISTS, undefined, noLoadingOverlay))
    dispatch(request(appQuestionsActions.CHECK_APP_QUESTION_ANSWERS))

    let last = lifecycle.state()
    return lifecycle.watch((state) => {
      if (last === 'background' && state === 'active')
        dispatch(request(commonActions.APP_BROUGHT_TO_FOREGROUND, undefined, noLoadingOverlay))
      last = state
      setAppState(state)
    })
  }, [dispatch])

  return appState
}
