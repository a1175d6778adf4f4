import { call, race, take } from 'typed-redux-saga'
import { NavigationService } from '#/core/navigation/NavigationService'
import { navigationActions } from '#/core/navigation/requests'
import { find } from '#/core/navigation/resolve'
import { TAB_ROUTES } from '#/core/navigation/routes'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

const { HANDLE_DEEP_LINKING_NAVIGATION, HANDLE_NOTIFICATION_NAVIGATION } = navigationActions

/**
 * Runs the preparation of a screen. Returns undefined when the user has gone elsewhere meanwhile, from where the
 * screen would take them away. A notification or a link that they open also cancels it.
 */
export function* prepareScreen<T>(prepare: () => SagaGenerator<T>): SagaGenerator<T | undefined> {
  const from = currentPage()
  const { prepared } = yield* race({
    prepared: call(prepare),
    newer: take([HANDLE_NOTIFICATION_NAVIGATION, HANDLE_DEEP_LINKING_NAVIGATION]),
  })
  const { tab, screen, isMenuOpen } = currentPage()
  // A notification that starts the app is opened before its first screen has mounted.
  const isSamePage = tab === from.tab && (!from.screen || screen === from.screen)
  return isSamePage && (from.isMenuOpen || !isMenuOpen) ? prepared : undefined
}

/** The screen on top of the selected tab. Modals don't count, since some open by themselves. */
function currentPage() {
  const root = NavigationService.getRootState()
  const tabs = root && find(root, TAB_ROUTES.HOME_TAB)?.state
  const tab = tabs?.routes[tabs.index]
  const { routes = [], index = routes.length - 1 } = tab?.state ?? {}
  return {
    tab: tab?.key,
    screen: routes[index]?.key,
    isMenuOpen: NavigationService.isMenuOpen(),
  }
}
