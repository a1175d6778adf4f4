import { select, take } from 'typed-redux-saga'
import { commonActions } from '#/core/common/actions'
import { selectIsLoading } from '#/core/common/selectors'
import { NavigationService } from '#/core/navigation/NavigationService'
import { navigationActions } from '#/core/navigation/requests'
import { HOME_TAB_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

const homeScreens: readonly string[] = [NAV_ROUTES.HOME_PAGE, ...Object.values(HOME_TAB_ROUTES)]

/**
 * Waits until the user is on the home page, or on `modal`, and nothing loads. A modal that opens by itself
 * would interrupt any other screen, the login among them.
 */
export function* untilAtHome(modal?: string): SagaGenerator {
  while (true) {
    const name = NavigationService.getCurrentRoute()?.name
    const isAtHome = !name || name === modal || homeScreens.includes(name)
    if (isAtHome && !(yield* select(selectIsLoading))) return
    yield* take([navigationActions.AFTER_NAVIGATE, commonActions.REMOVE_LOAD])
  }
}
