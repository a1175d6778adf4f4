/*
 * Checks that App follows the link and the notification tap that opened it, each once, through a
 * failed screen, a retry and a new mount. Mocks supply the link, the tap and the screens, and a
 * spy on the store's dispatch shows what was followed.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { App } from '#/app/App'
import { store } from '#/app/start'
import { NavigationService } from '#/core/navigation/NavigationService'
import { reporter } from '#/core/reporting/reporter'
import type { Action } from '#/core/requests/requestType'

const mockScreens = jest.fn()
// Jest moves this call above the declaration of mockScreens, so the arrow looks it up only when
// drawing.
jest.mock('#/navigation/AppNavigator', () => ({ AppNavigator: () => mockScreens() }))
jest.mock('#/app/early', () => ({}))
jest.mock('#/app/start', () => ({
  ready: Promise.resolve(),
  store: jest.requireActual('#/testing/store').startStore().store,
}))

/**
 * Read anew at each mount, so the test can change the link between two of them.
 */
const mockLaunch = { link: '', tap: '' }
jest.mock('#/platform/appLinks', () => ({
  appLinks: {
    initial: async () => mockLaunch.link,
    parse: (path: string) => ({ path }),
    watch: () => () => undefined,
  },
}))
jest.mock('#/platform/push', () => ({
  push: {
    setForegroundRule: async () => undefined,
    // The id equals the title, so an unchanged tap is recognisably the same one.
    lastTapped: async () => ({ id: mockLaunch.tap, title: mockLaunch.tap, data: { type: 'Chat' } }),
    watchTapped: () => () => undefined,
    watchReceived: () => () => undefined,
  },
}))

type Opening = Action<{
  params: { parsedUrl?: { path: string }; notification?: { title: string } }
}>

test('the link and the tap that open the app are followed once each time', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  jest.spyOn(reporter, 'captureException').mockImplementation()
  jest.spyOn(NavigationService, 'reachable').mockResolvedValue()
  const dispatch = jest.spyOn(store, 'dispatch')
  const followed = () =>
    dispatch.mock.calls.map(([action]) => {
      const { parsedUrl, notification } = (action as Opening).params
      return parsedUrl?.path ?? notification?.title
    })

  Object.assign(mockLaunch, { link: 'connect', tap: 'first message' })
  mockScreens.mockImplementation(() => {
    throw new Error('The first screen failed')
  })
  await render(<App />)
  // Both are followed although the screen throws, since App's hook runs outside the error
  // boundary.
  await waitFor(() => expect(followed()).toEqual(['connect', 'first message']))
  // Also clears the earlier calls, so the check below proves that the button drew the screens
  // again.
  mockScreens.mockReset()
  await fireEvent.press(screen.getByRole('button', { name: 'Try Again' }))
  expect(mockScreens).toHaveBeenCalled()

  // Android can close the app's window and keep its JavaScript. The last tap is still the old one.
  await screen.unmount()
  mockLaunch.link = 'help'
  await render(<App />)
  await waitFor(() => expect(followed()).toEqual(['connect', 'first message', 'help']))
})
