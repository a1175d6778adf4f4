import { put, select } from 'typed-redux-saga'
import { selectSessionUserId } from '#/core/auth/selectors'
import { deepLinkingPaths } from '#/core/navigation/deepLinkingPaths'
import { navigationActions, target } from '#/core/navigation/requests'
import { NAV_ROUTES, STACK_ROUTES } from '#/core/navigation/routes'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import type { Task } from '#/core/requests/Task'
import { openTarget } from '#/navigation/openTarget'

/** Opens what an app link leads to. */
export const handleDeepLinkingNavigation = new AsyncSaga(
  navigationActions.HANDLE_DEEP_LINKING_NAVIGATION,
  function* ({ params }): Task {
    const { path, queryParams } = params.parsedUrl
    if (path !== deepLinkingPaths.CONNECT) return
    const login = { screen: NAV_ROUTES.LOGIN_PAGE, initial: false, params: queryParams }
    yield* openTarget(
      (yield* select(selectSessionUserId))
        ? target(NAV_ROUTES.ENTER_CODE_PAGE, queryParams)
        : target(STACK_ROUTES.AUTH_STACK, login),
    )
  },
).catch(function* (): Task {
  yield* put(handleDeepLinkingNavigation.error('Error with deep linking navigation'))
})
