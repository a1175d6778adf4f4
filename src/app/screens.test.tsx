import { act, configure, render, waitFor } from '@testing-library/react-native'
import { App } from '#/app/App'
import { screens } from '#/app/screens'
import { source, store } from '#/app/start'
import { otherScreens as signedOutScreens } from '#/auth/OtherScreens'
import { authActions } from '#/core/auth/actions'
import { NavigationService } from '#/core/navigation/NavigationService'
import { type NavigateParams, navigationActions } from '#/core/navigation/requests'
import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { successType } from '#/core/requests/requestType'
import { reachBackend } from '#/testing/localServices'
import { TestServices } from '../../local/testServices'

// What the test run has no phone for.
jest.mock('#/platform/keyValueStore', () => ({
  keyValueStore: jest.requireActual('#/testing/memoryStore').memoryStore().store,
}))
jest.mock('#/platform/secureStore', () => ({
  secureStore: jest.requireActual('#/testing/memoryStore').memoryStore().store,
}))
jest.mock('#/platform/network', () => ({
  network: { read: async () => ({ type: 'wifi' }), watch: () => () => undefined },
}))
jest.mock('#/platform/push', () => ({
  push: {
    status: async () => 'denied',
    setForegroundRule: async () => undefined,
    lastTapped: async () => null,
    watchTapped: () => () => undefined,
    watchReceived: () => () => undefined,
  },
}))
jest.mock('#/platform/permissions', () => ({ permissions: { ask: async () => 'denied' } }))
jest.mock('#/platform/orientation', () => ({
  orientation: {
    unlock: async () => undefined,
    lockUpright: async () => undefined,
    watch: () => () => undefined,
  },
}))

// The machine may be busy.
configure({ asyncUtilTimeout: 20_000 })

const services = new TestServices()
beforeAll(() => services.start())
afterAll(() => services.stop())

// Some tasks never end by themselves: they wait on a clock that goes away with the test.
beforeAll(() => void jest.useFakeTimers({ advanceTimers: true }))
afterAll(() => void jest.useRealTimers())

/** What some screens cannot be opened without. */
const params: Readonly<Record<string, object>> = {
  [MODAL_ROUTES.EMAIL_VERIFICATION_MODAL]: { email: 'new@demo.test' },
  [MODAL_ROUTES.GALLERY_MODAL]: { items: [], index: 0 },
  [NAV_ROUTES.UNLOCK_ACCOUNT_PAGE]: { email: 'new@demo.test' },
}

// The greeting leads on by itself, and nobody leaves the screen that asks for an update.
const leaving: string[] = [NAV_ROUTES.USER_WELCOME_PAGE, NAV_ROUTES.UPDATE_APP_PAGE]
const signedOut = Object.keys(signedOutScreens).filter((route) => !leaving.includes(route))
/** One route for each screen: those that are still to be built share theirs. */
const signedIn = [
  ...new Map(Object.entries(screens).map(([route, load]) => [load, route])).values(),
].filter((route) => !leaving.includes(route))

/** A browser forgives what ends the app on a phone, such as a text outside of `Text`. */
test.each<[string, string, readonly string[]]>([
  ['nobody', NAV_ROUTES.SPLASH_PAGE, signedOut],
  ...['general', 'dep', 'recruiter', 'manager', 'instructor'].map(
    (account): [string, string, readonly string[]] => [account, NAV_ROUTES.HOME_PAGE, signedIn],
  ),
])('phones draw every screen for %s without a complaint', async (account, first, routes) => {
  let opened: string = first
  const complaints: string[] = []
  for (const method of ['error', 'warn'] as const)
    jest
      .spyOn(console, method)
      .mockImplementation((...[text]) => void complaints.push(`${opened}: ${text}`))
  const seen = (route: string) =>
    waitFor(() => {
      expect(complaints).toEqual([])
      expect(JSON.stringify(NavigationService.getRootState())).toContain(`"name":"${route}"`)
      expect(source.isAwaited(route)).toBe(false)
    })

  reachBackend(services)
  if (account !== 'nobody') {
    const { token, refresh_token: refreshToken } = await services.signIn(account)
    const payload = { token, refreshToken }
    store.dispatch({ type: successType(authActions.LOGIN_LOCAL), payload })
  }
  await render(<App />)
  await seen(first)
  for (const route of routes) {
    opened = route
    const asked = { route, params: params[route] } as NavigateParams
    await act(async () => {
      store.dispatch(request(navigationActions.NAVIGATE, asked, { globalLoad: false }))
    })
    await seen(route)
  }
})
