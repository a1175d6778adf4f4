/*
 * Turns a parsed app link into navigation, for links whose path is `CONNECT`. A signed-in user
 * goes straight to the page for entering a code, with the link's query parameters. Anyone else
 * gets the login page, while a second saga waits to put the same action again, which then takes
 * the signed-in branch.
 */
import { put, select, spawn, take } from 'typed-redux-saga'
import { authActions } from '#/core/auth/actions'
import { selectSessionUserId } from '#/core/auth/selectors'
import { deepLinkingPaths } from '#/core/navigation/deepLinkingPaths'
import { navigationActions, target } from '#/core/navigation/requests'
import { NAV_ROUTES, STACK_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import type { Action } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { openTarget } from '#/navigation/openTarget'

/** Opens what an app link leads to. */
export const handleDeepLinkingNavigation = new AsyncSaga(
  navigationActions.HANDLE_DEEP_LINKING_NAVIGATION,
  function* (action): SagaGenerator {
    const link = action.params.parsedUrl
    if (link?.path !== deepLinkingPaths.CONNECT) return
    if (yield* select(selectSessionUserId)) {
      openTarget(target(NAV_ROUTES.ENTER_CODE_PAGE, link.queryParams))
      return
    }
    // `initial: false` keeps the first screen of the stack beneath the login page, so that going
    // back has somewhere to lead.
    const login = { screen: NAV_ROUTES.LOGIN_PAGE, initial: false, params: link.queryParams }
    openTarget(target(STACK_ROUTES.AUTH_STACK, login))
    // Spawned and not called: the handler ends now, and the wait for a login, which may never
    // come, goes on detached from it.
    yield* spawn(followOnceSignedIn, action)
  },
).catchWith('Error with deep linking navigation')

/** Follows the link after the next login; continuing as a guest drops it. */
function* followOnceSignedIn(link: Action): SagaGenerator {
  yield* take(authActions.HOMEPAGE_LOADED)
  if (yield* select(selectSessionUserId)) yield* put(link)
}
