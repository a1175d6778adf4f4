/*
 * Asks again for the user's record and data when a session has none, each time the network
 * returns, the app comes to the foreground or a navigation ends. These triggers are frequent, so
 * the saga first rules out the cases that need nothing.
 */
import { put, select, takeEvery } from 'typed-redux-saga'
import { selectSessionUserId } from '#/core/auth/selectors'
import { commonActions } from '#/core/common/actions'
import { createIsLoadingSelector } from '#/core/common/selectors'
import { navigationActions } from '#/core/navigation/requests'
import { inBackground, request } from '#/core/requests/request'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { userActions } from '#/profile/requests'
import { loggedInUserSelector } from '#/profile/selectors'

const { GET_LOGGED_IN_USER, GET_LOGGED_IN_USER_DATA } = userActions
const selectIsLoading = createIsLoadingSelector(GET_LOGGED_IN_USER)

/** Signed in without a user record: its first load has failed. */
function* reloadMissingUser(): SagaGenerator {
  // Guests have no session user, and a loaded record needs no repeat.
  if (!(yield* select(selectSessionUserId)) || (yield* select(loggedInUserSelector))) return
  // Triggers can come close together; a load under way must not be doubled.
  if (yield* select(selectIsLoading)) return
  for (const type of [GET_LOGGED_IN_USER, GET_LOGGED_IN_USER_DATA])
    yield* put(request(type, undefined, inBackground))
}

export function* missingUserSagas(): SagaGenerator {
  const { ONLINE, APP_BROUGHT_TO_FOREGROUND } = commonActions
  yield* takeEvery(
    [ONLINE, APP_BROUGHT_TO_FOREGROUND, navigationActions.AFTER_NAVIGATE],
    reloadMissingUser,
  )
}
