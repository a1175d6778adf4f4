import { startActivityAsync } from 'expo-intent-launcher'
import { Linking, Platform } from 'react-native'
import { permissions } from '#/platform/permissions'

jest.mock('expo-constants', () => ({ expoConfig: { android: { package: 'org.vantor.app' } } }))
jest.mock('expo-intent-launcher', () => ({
  ActivityAction: { APP_NOTIFICATION_SETTINGS: 'android.settings.APP_NOTIFICATION_SETTINGS' },
  startActivityAsync: jest.fn(),
}))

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
