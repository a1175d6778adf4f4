import { put } from 'typed-redux-saga'
import { NavigationService } from '#/core/navigation/NavigationService'
import type { NavigateParams } from '#/core/navigation/requests'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { transientActions } from '#/core/store/transient'

/** Opens a screen in the place of another of its kind, so that they don't pile up. */
export function* openTarget({ route, params }: NavigateParams): SagaGenerator {
  const isOfSameKind = NavigationService.getCurrentRoute()?.name === route
  NavigationService.navigateAnew(route, params)
  // What was open on the other one belongs to it; a screen of the same name counts as no change.
  if (isOfSameKind) yield* put({ type: transientActions.RESET })
}
