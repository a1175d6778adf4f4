import { act, configure, render, waitFor } from '@testing-library/react-native'
import { authActions } from '#/core/auth/actions'
import type { NavigateParams } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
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
jest.mock('react-native-pager-view', () => ({
  __esModule: true,
  default: jest.requireActual('#/testing/Pager').Pager,
}))
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))
jest.mock('#/platform/permissions', () => ({
  permissions: { ask: async () => 'denied', read: async () => 'denied' },
}))
jest.mock('#/platform/orientation', () => ({
  orientation: {
    unlock: async () => undefined,
    lockUpright: async () => undefined,
    watch: () => () => undefined,
  },
}))

// The machine may be busy.
configure({ asyncUtilTimeout: 20_000 })

/**
 * Opens the screens one after another, signed in with a demo account or as nobody, and fails on every
 * error and warning. A browser forgives what ends the app on a phone, such as a text outside of `Text`.
 * Name a second account only for screens that look different to it.
 */
export function drawScreens(
  account: string | null,
  routes: readonly string[],
  params: Readonly<Record<string, object>> = {},
) {
  const title = `phones draw the screens for ${account ?? 'nobody'} without a warning`
  if (routes.length === 0) {
    test.todo(title)
    return
  }

  describe(title, () => {
    const services = new TestServices()
    beforeAll(async () => {
      await services.start()
      // Some sagas never end by themselves: they wait on a clock that goes away with the test.
      jest.useFakeTimers({ advanceTimers: true })
    })
    afterAll(async () => {
      await services.stop()
      jest.useRealTimers()
    })

    test(
      `${routes.length} of them`,
      async () => {
        // Loaded here, so that files without screens don't wait for the whole app.
        const { App } = await import('#/app/App')
        const { source, store } = await import('#/app/start')
        const { NavigationService } = await import('#/core/navigation/NavigationService')
        const { navigationActions } = await import('#/core/navigation/requests')
        const { noLoadingOverlay, request } = await import('#/core/requests/request')

        const first = account ? NAV_ROUTES.HOME_PAGE : NAV_ROUTES.SPLASH_PAGE
        let current: string = first
        const warnings: string[] = []
        for (const method of ['error', 'warn'] as const)
          jest
            .spyOn(console, method)
            .mockImplementation((...[text]) => void warnings.push(`${current}: ${text}`))
        const untilDrawn = (route: string) =>
          waitFor(() => {
            expect(warnings).toEqual([])
            const opened = JSON.stringify(NavigationService.getRootState()).matchAll(
              /"name":"(.*?)"/g,
            )
            expect([...opened].map(([, name]) => name)).toContain(route)
            expect(source.isAwaited(route)).toBe(false)
          })

        reachBackend(services)
        if (account) {
          const { token, refresh_token: refreshToken } = await services.signIn(account)
          store.dispatch({
            type: successType(authActions.LOGIN_LOCAL),
            payload: { token, refreshToken },
          })
        }
        await render(<App />)
        await untilDrawn(first)
        for (const route of routes) {
          current = route
          const target = { route, params: params[route] } as NavigateParams
          await act(async () => {
            store.dispatch(request(navigationActions.NAVIGATE, target, noLoadingOverlay))
          })
          await untilDrawn(route)
        }
      },
      60_000 + routes.length * 2000,
    )
  })
}
