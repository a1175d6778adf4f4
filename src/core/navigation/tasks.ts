/*
 * Turns navigation requests into calls of `NavigationService`. The three that carry a route share
 * one factory and differ only in the method they call, while going back takes no parameters;
 * `navigationSagas` registers all four.
 */
import { put } from 'typed-redux-saga'
import { NavigationService } from '#/core/navigation/NavigationService'
import { type NavigateParams, navigationActions } from '#/core/navigation/requests'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest } from '#/core/requests/register'
import type { RequestAction } from '#/core/requests/request'
import type { RequestType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

type Change = (route: string, params?: object) => void

function changeScreen(
  type: RequestType<NavigateParams, RequestAction<NavigateParams>>,
  change: Change,
) {
  const task = new AsyncSaga(type, function* (action): SagaGenerator {
    // The change comes before the success action, so if the service throws, no success is
    // reported.
    change(action.params.route, action.params.params)
    // `task` can be named inside its own initialiser because a generator's body doesn't run when
    // the function is merely passed on.
    yield* put(task.success(action))
  })
  return task
}

export const navigate = changeScreen(navigationActions.NAVIGATE, (route, params) =>
  NavigationService.navigate(route, params),
)

export const resetAndNavigate = changeScreen(
  navigationActions.RESET_AND_NAVIGATE,
  (route, params) => NavigationService.resetAndNavigate(route, params),
)

export const push = changeScreen(navigationActions.PUSH, (route, params) =>
  NavigationService.push(route, params),
)

export const goBack = new AsyncSaga(navigationActions.GO_BACK, function* (): SagaGenerator {
  NavigationService.goBack()
  yield* put(goBack.success())
})

export function* navigationSagas(): SagaGenerator {
  yield* everyRequest(goBack, navigate, resetAndNavigate, push)
}
