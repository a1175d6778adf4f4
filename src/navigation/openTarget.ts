import { put } from 'typed-redux-saga'
import { NavigationService } from '#/core/navigation/NavigationService'
import type { NavigateParams } from '#/core/navigation/requests'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { transientActions } from '#/core/store/transient'

/** Opens a screen, replacing an open one of the same route, so that copies don't pile up. */
export function* openTarget({ route, params }: NavigateParams): SagaGenerator {
  const isSameRoute = NavigationService.getCurrentRoute()?.name === route
  NavigationService.navigateAnew(route, params)
  // Closes the trays of the replaced screen: the same route name triggers no AFTER_NAVIGATE.
  if (isSameRoute) yield* put({ type: transientActions.RESET })
}
