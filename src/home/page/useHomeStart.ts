/*
 * Dispatches a series of requests when the component mounts, then watches the app's lifecycle for
 * as long as it stays mounted. Packing lists load through their own hook, and the initial
 * questions are asked for again after a reconnect if none have arrived.
 */
import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { authActions } from '#/core/auth/actions'
import { commonActions } from '#/core/common/actions'
import { useOnReconnect } from '#/core/common/useOnReconnect'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { appQuestionsActions, selectInitialQuestions } from '#/home/questionnaire/slice'
import { searchActions } from '#/home/search/requests'
import { lifecycle } from '#/platform/lifecycle'
import { awaitingTrainingActions } from '#/training/requests'
import { selectPackingLists } from '#/training/selectors'

/**
 * Requests what the app needs at its start, and refreshes it when the app returns to the foreground.
 * Returns the app's state: in the foreground or not.
 */
export function useHomeStart() {
  const dispatch = useDispatch()
  // Passed uncalled, so that React calls it for the initial state only.
  const [appState, setAppState] = useState(lifecycle.state)
  useEffect(() => {
    // Its success also loads messages, notifications and connections.
    dispatch(request(authActions.INIT_AUTH, undefined, noLoadingOverlay))
    dispatch({ type: authActions.HOMEPAGE_LOADED })
    dispatch(request(searchActions.SEARCH, undefined, { quietOffline: true }))
    dispatch(request(appQuestionsActions.CHECK_APP_QUESTION_ANSWERS))

    // A local variable, because this closure would keep seeing the `appState` of the render that
    // created it.
    let last = lifecycle.state()
    return lifecycle.watch((state) => {
      // Only a direct step from background to active refreshes; becoming active from another state
      // just updates `appState`.
      if (last === 'background' && state === 'active')
        dispatch(request(commonActions.APP_BROUGHT_TO_FOREGROUND, undefined, noLoadingOverlay))
      last = state
      setAppState(state)
    })
  }, [dispatch])

  useLoad(
    useSelector(selectPackingLists),
    request(awaitingTrainingActions.FETCH_PACKING_LISTS, undefined, noLoadingOverlay),
    { refresh: 'onOpen' },
  )
  const hasQuestions = useSelector(selectInitialQuestions).length > 0
  // With questions already in the store, a reconnect requests nothing.
  useOnReconnect(() => {
    if (!hasQuestions) dispatch(request(appQuestionsActions.CHECK_APP_QUESTION_ANSWERS))
  })

  return appState
}
