import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { NavigationService } from '#/core/navigation/NavigationService'
import { navigationActions } from '#/core/navigation/requests'
import { useArrivals } from '#/navigation/useArrivals'
import { keyValueStore } from '#/platform/keyValueStore'
import { type PushNotification, push } from '#/platform/push'
import { startStore } from '#/testing/store'

jest.mock('#/platform/keyValueStore', () => ({
  keyValueStore: jest.requireActual('#/testing/memoryStore').memoryStore().store,
}))
jest.mock('#/platform/appLinks', () => ({
  appLinks: {
    parse: () => ({ path: '', queryParams: {} }),
    initial: async () => null,
    watch: () => () => undefined,
  },
}))
jest.mock('#/platform/push', () => ({
  push: {
    setForegroundRule: async () => undefined,
    dismiss: async () => undefined,
    lastTapped: jest.fn(),
    watchTapped: jest.fn(() => () => undefined),
    watchReceived: () => () => undefined,
  },
}))

const notification = (id: string): PushNotification => ({
  id,
  title: null,
  body: null,
  data: { notificationType: id },
})

test('a notification leads on once, also when the phone has ended the app since', async () => {
  await keyValueStore.set('lastTapped', 'before')
  jest.mocked(push.lastTapped).mockResolvedValue(notification('before'))
  jest.spyOn(NavigationService, 'reachable').mockResolvedValue()
  const { store, actions } = startStore()
  await renderHook(useArrivals, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  const tap = jest.mocked(push.watchTapped).mock.lastCall?.[0]
  for (const id of ['before', 'now', 'now', 'then']) await act(async () => tap?.(notification(id)))
  expect(
    actions.filter(({ type }) => type === navigationActions.HANDLE_NOTIFICATION_NAVIGATION),
  ).toMatchObject(
    ['now', 'then'].map((notificationType) => ({
      params: { notification: { data: { notificationType } } },
    })),
  )
  expect(await keyValueStore.get('lastTapped')).toBe('then')
})
