import { startActivityAsync } from 'expo-intent-launcher'
import { Linking, Platform } from 'react-native'
import { type LifecycleState, lifecycle } from '#/platform/lifecycle'
import { permissions } from '#/platform/permissions'

jest.mock('expo-constants', () => ({ expoConfig: { android: { package: 'org.vantor.app' } } }))
jest.mock('expo-intent-launcher', () => ({
  ActivityAction: { APP_NOTIFICATION_SETTINGS: 'android.settings.APP_NOTIFICATION_SETTINGS' },
  startActivityAsync: jest.fn(),
}))
const mockQuestion = jest.fn(() => new Promise(() => undefined))
jest.mock('expo-location', () => ({
  requestForegroundPermissionsAsync: () => mockQuestion(),
  getForegroundPermissionsAsync: async () => mockLocation,
}))
let mockLocation: object = { status: 'undetermined' }
jest.mock('expo-calendar', () => ({
  getCalendarPermissions: async (writeOnly = false) => ({
    status: writeOnly ? 'granted' : 'denied',
  }),
}))
jest.mock('expo-tracking-transparency', () => ({
  requestTrackingPermissionsAsync: async () => ({ status: 'granted' }),
}))

test('a question waits for the app, and ends when the system closes it without an answer', async () => {
  jest.useFakeTimers()
  const phone = {
    state: 'background' as LifecycleState,
    watchers: new Set<(s: LifecycleState) => void>(),
  }
  jest.spyOn(lifecycle, 'state').mockImplementation(() => phone.state)
  jest.spyOn(lifecycle, 'watch').mockImplementation((watcher) => {
    phone.watchers.add(watcher)
    return () => phone.watchers.delete(watcher)
  })
  const pass = (state: LifecycleState, ms: number) => {
    phone.state = state
    for (const watcher of phone.watchers) watcher(state)
    return jest.advanceTimersByTimeAsync(ms)
  }
  const answers: string[] = []
  for (const name of ['locationForeground', 'tracking'] as const)
    void permissions.ask(name).then((status) => answers.push(`${name} ${status}`))

  await pass('inactive', 60_000)
  expect(mockQuestion).not.toHaveBeenCalled()
  await pass('active', 60_000)
  expect(mockQuestion).toHaveBeenCalled()
  for (const state of ['inactive', 'active', 'background'] as const) await pass(state, 999)
  expect(answers).toEqual([])
  await pass('active', 1000)
  expect(answers).toEqual(['locationForeground undetermined', 'tracking granted'])
  jest.useRealTimers()
})

test.each([
  ['denied', 'an iPhone', { status: 'granted', granted: true, ios: { accuracy: 'reduced' } }],
  ['denied', 'an Android', { status: 'granted', granted: true, android: { accuracy: 'coarse' } }],
  ['granted', 'an iPhone', { status: 'granted', granted: true, ios: { accuracy: 'full' } }],
  ['undetermined', 'an iPhone', { status: 'undetermined', ios: { accuracy: 'reduced' } }],
])('the location is %s when %s answers %j', async (expected, _, answer) => {
  mockLocation = answer
  expect(await permissions.read('locationForeground')).toBe(expected)
})

test('the calendar is granted when events may only be added', async () => {
  expect(await permissions.read('calendar')).toBe('granted')
})

test("the settings open at the app's notifications, where the phone has such a page", async () => {
  const opened: string[] = []
  jest.spyOn(Linking, 'openURL').mockImplementation(async (url) => void opened.push(url))
  jest.spyOn(Linking, 'openSettings').mockImplementation(async () => void opened.push('settings'))
  const launched = jest
    .mocked(startActivityAsync)
    .mockImplementationOnce(async (action) => {
      opened.push(action)
      return { resultCode: 0 }
    })
    .mockRejectedValueOnce(new Error('No Activity found'))

  await permissions.openSettings('notifications')
  jest.replaceProperty(Platform, 'OS', 'android')
  await permissions.openSettings('notifications')
  await permissions.openSettings('notifications')
  expect(opened).toEqual([
    'app-settings:notifications',
    'android.settings.APP_NOTIFICATION_SETTINGS',
    'settings',
  ])
  expect(launched.mock.calls[0]?.[1]?.extra).toEqual({
    'android.provider.extra.APP_PACKAGE': 'org.vantor.app',
  })
})
