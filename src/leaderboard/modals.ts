import { actionChannel, call, delay, put, select, take } from 'typed-redux-saga'
import { selectSessionUserId } from '#/core/auth/selectors'
import { NavigationService } from '#/core/navigation/NavigationService'
import { type NavigateParams, navigationActions } from '#/core/navigation/requests'
import { MODAL_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { type Action, action, actionType } from '#/core/requests/requestType'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'

const OPEN_REWARD_MODAL = actionType<{ modal: NavigateParams }>('OPEN_REWARD_MODAL')

/**
 * Opens a modal that announces what the user achieved, after those announced before have been closed:
 * an open one would be replaced unread.
 */
export const openRewardModal = (modal: NavigateParams) => action(OPEN_REWARD_MODAL, { modal })

const rewardModals: readonly string[] = [
  MODAL_ROUTES.ACHIEVEMENT_MODAL,
  MODAL_ROUTES.LEADERBOARD_MODAL,
]

function untilClosed() {
  return new Promise<void>((resolve) => {
    const check = () => {
      const open = NavigationService.getRootState()?.routes ?? []
      if (open.some(({ name }) => rewardModals.includes(name))) return
      stop()
      resolve()
    }
    const stop = NavigationService.navigationRef.addListener('state', check)
    check()
  })
}

/** How long a modal takes to appear in the navigation state, which `untilClosed` reads. */
const OPENING_MS = 300

export function* rewardModalSagas(): SagaGenerator {
  const waiting = yield* actionChannel<Action<{ modal: NavigateParams }>>(OPEN_REWARD_MODAL)
  while (true) {
    const { modal } = yield* take(waiting)
    yield* call(untilClosed)
    // Signing out closed the previous modal: the next one was for the user who has left.
    if (!(yield* select(selectSessionUserId))) continue
    yield* put(request(navigationActions.NAVIGATE, modal))
    yield* delay(OPENING_MS)
  }
}
