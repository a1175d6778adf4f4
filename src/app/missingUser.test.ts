/*
 * Runs the sagas on a small store with three kinds of session, and checks which roles are shown
 * and which requests each trigger sends.
 */
import { missingUserSagas } from '#/app/missingUser'
import { AuthState } from '#/core/auth/slice'
import { selectUserRoles } from '#/profile/selectors'
import { UserState, user } from '#/profile/slice'
import { startStore } from '#/testing/store'
import { token } from '#/testing/token'

// The last column tells whether a load is expected, not whether the record is there. Without a
// record, the roles are those of the session.
test.each([
  ['a user whose record is missing', token(600), null, ['general'], true],
  ['a user whose record is loaded', token(600), { id: 'u1', roles: ['dep'] }, ['dep'], false],
  ['a guest', null, null, null, false],
])('%s is shown by the session and loaded when needed', (_, access, record, roles, isLoaded) => {
  const { store, actions } = startStore(
    {
      auth: () => AuthState({ token: access, refreshToken: access }),
      user: (state = UserState({ loggedInUser: record }), action) => user(state, action),
    },
    missingUserSagas,
  )
  expect(selectUserRoles(store.getState())).toEqual(roles)
  for (const type of ['COMMON_ONLINE', 'APP_BROUGHT_TO_FOREGROUND', 'AFTER_NAVIGATE']) {
    actions.length = 0
    store.dispatch({ type })
    // The first action is the trigger itself.
    const sent = actions.map((action) => action.type).slice(1)
    expect(sent).toEqual(isLoaded ? ['GET_LOGGED_IN_USER', 'GET_LOGGED_IN_USER_DATA'] : [])
  }
})
