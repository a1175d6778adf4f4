import { waitFor } from '@testing-library/react-native'
import { NavigationService } from '#/core/navigation/NavigationService'
import type { Action } from '#/core/requests/requestType'
import { storeActions } from '#/core/store/actions'
import { selectRoutes, versionCheckStore } from '#/core/versions/slice'
import { checkMainVersion, getVersionChecks, versionCheckSagas } from '#/core/versions/tasks'
import { answerRequests } from '#/testing/services'
import { startStore } from '#/testing/store'
import { token } from '#/testing/token'

// Tests run in version 2.4.0.
function start(minimum: unknown, routes: unknown = []) {
  answerRequests(({ url }) => ({
    body: JSON.stringify({ data: url.includes('route-versions') ? routes : minimum }),
  }))
  const { store, actions } = startStore({ versionCheckStore }, versionCheckSagas)
  const seen = (type: string) => actions.filter((action) => action.type === type)
  return { store, seen, isBlocked: () => seen('RESET_AND_NAVIGATE').length > 0 }
}

const navigateTo = (route: string) => ({ type: 'AFTER_NAVIGATE', params: { route } }) as Action
const loggedIn = {
  type: 'LOGIN_LOCAL_SUCCESS',
  payload: { token: token(600), refreshToken: token(600) },
}
const settle = () => new Promise((resolve) => setTimeout(resolve, 5))

test.each([
  ['2.4.0', false],
  ['2.3.99', false],
  ['2.4.0-beta.1', false],
  ['2.4.1', true],
  ['10.0.0', true],
])('the minimum version %s blocks the app: %p', async (minimumVersion, blocks) => {
  const { store, seen, isBlocked } = start([{ minimumVersion }, { minimumVersion: '99.0.0' }])
  store.dispatch(getVersionChecks.request())
  await waitFor(() => expect(seen('LOG_EVENT')).toHaveLength(1))
  expect(seen('LOG_EVENT')).toMatchObject([
    {
      params: {
        category: 'STARTUP',
        action: 'OPEN_APP',
        value: { updateForced: blocks, version: '2.4.0', minimumVersion },
      },
    },
  ])
  store.dispatch(checkMainVersion.request())
  await settle()
  expect(isBlocked()).toBe(blocks)
})

test('the app is blocked once both the versions and the navigator are ready', async () => {
  let show = () => {}
  const shown = new Promise<void>((resolve) => {
    show = resolve
  })
  jest.spyOn(NavigationService, 'reachable').mockReturnValueOnce(shown)
  const { store, seen, isBlocked } = start([{ minimumVersion: '3.0.0' }])
  store.dispatch(getVersionChecks.request())
  await waitFor(() => expect(seen('LOG_EVENT')).toHaveLength(1))
  await settle()
  expect(isBlocked()).toBe(false)
  show()
  await waitFor(() => expect(isBlocked()).toBe(true))
})

test.each([
  ['at once after a sign-out', { type: 'CLEAR_AUTH_SUCCESS', payload: {} }, true],
  ['on the home page for a signed-in user', loggedIn, false],
])('a forced update that arrives while a form is open is shown %s', async (_, signIn, isAtOnce) => {
  const show = (name: string) =>
    jest.spyOn(NavigationService, 'getCurrentRoute').mockReturnValue({ key: name, name })
  jest.spyOn(NavigationService, 'reachable').mockResolvedValue()
  show('ReferralPage')
  const { store, seen, isBlocked } = start([{ minimumVersion: '3.0.0' }])
  store.dispatch(signIn as Action)
  store.dispatch(getVersionChecks.request())
  await waitFor(() => expect(seen('LOG_EVENT')).toHaveLength(1))
  await settle()
  expect(isBlocked()).toBe(isAtOnce)
  show('HomePage')
  store.dispatch(navigateTo('HomePage'))
  await waitFor(() => expect(isBlocked()).toBe(true))
})

test('signing out keeps the app blocked', async () => {
  jest.spyOn(NavigationService, 'reachable').mockResolvedValue()
  const { store, seen } = start([{ minimumVersion: '3.0.0' }])
  store.dispatch(getVersionChecks.request())
  await waitFor(() => expect(seen('RESET_AND_NAVIGATE')).toHaveLength(1))
  store.dispatch({ type: storeActions.RESET_STORE })
  await waitFor(() => expect(seen('RESET_AND_NAVIGATE')).toHaveLength(2))
})

test('the minimum version of a route blocks only that route', async () => {
  const { store, seen, isBlocked } = start(
    [{ minimumVersion: '1.0.0' }],
    [{ name: 'GamePage', minimumVersion: '3.0.0' }, { name: 'NewsPage' }],
  )
  store.dispatch(getVersionChecks.request())
  await waitFor(() => expect(selectRoutes(store.getState())).toHaveLength(2))
  for (const route of ['NewsPage', 'HomePage']) store.dispatch(navigateTo(route))
  await settle()
  expect(isBlocked()).toBe(false)
  store.dispatch(navigateTo('GamePage'))
  expect(seen('RESET_AND_NAVIGATE')).toMatchObject([{ params: { route: 'UpdateAppPage' } }])
  expect(seen('LOG_EVENT').at(-1)).toMatchObject({
    params: { action: 'UPDATE_CHECK', value: { route: 'GamePage', minimumVersion: '3.0.0' } },
  })
})

test.each<[string, unknown, unknown]>([
  ['no version', [], undefined],
  ['half a version', [{ minimumVersion: '99' }], 'text'],
  ['a number', [{ minimumVersion: 99 }], [{ name: 'GamePage', minimumVersion: {} }]],
  ['no list', { minimumVersion: '99.0.0' }, {}],
  ['nothing', null, null],
])('%s from the service does not block the app and shows no error', async (_, minimum, routes) => {
  const { store, seen, isBlocked } = start(minimum, routes)
  store.dispatch(getVersionChecks.request())
  await settle()
  store.dispatch(checkMainVersion.request())
  store.dispatch(navigateTo('GamePage'))
  await settle()
  expect(isBlocked()).toBe(false)
  expect(seen('COMMON_ADD_ERROR')).toEqual([])
})
