import { put } from 'typed-redux-saga'
import { NavigationService } from '#/core/navigation/NavigationService'
import { goBack } from '#/core/navigation/requests'
import type { Action } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

/**
 * Changes screen after a response, unless the user has left the screen `from` meanwhile: a late `goBack`
 * would close another one, and a late `navigate` take them away from it. A request that several screens
 * send reads `from` before it begins: `const from = NavigationService.getCurrentRoute()?.key`.
 */
export function* leaveScreen(from: string | undefined, change: Action = goBack()): SagaGenerator {
  if (NavigationService.isInFront(from)) yield* put(change)
}
