import { render } from '@testing-library/react-native'
import { AccessibilityInfo, Platform } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Notifications } from '#/components/toasts/Notifications'

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}

// With a lower priority iPhones break off for the next screen. Android has no live region for toasts.
test.each(['ios', 'android'] as const)('%s reads a toast to its end', async (system) => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
  announce.mockClear()
  const { restore } = jest.replaceProperty(Platform, 'OS', system)
  const toast = {
    id: 'lead',
    type: 'positive',
    title: 'Lead Created',
    description: 'Sent',
  } as const
  await render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Notifications items={[{ ...toast, key: 'lead-positive' }]} />
    </SafeAreaProvider>,
  )
  restore()
  expect(announce.mock.calls).toEqual([['Lead Created. Sent', { queue: true, priority: 'high' }]])
})
