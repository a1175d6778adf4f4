/*
 * Renders the examples of the gallery pages with a phone's metrics and checks that they draw
 * something, name their controls and log no console error, also after what opens from them is
 * pressed. Two further tests change the platform during a render and compare the role and the name
 * that a screen reader gets there.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Platform, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { alert } from '#/platform/alert'
import { pages } from '../../e2e/gallery/examples'

// What the test run has no phone for.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))
jest.mock('#/platform/CodeScanner', () => ({ CodeScanner: 'CodeScanner' }))
jest.mock('#/platform/permissions', () => ({ permissions: { read: async () => 'granted' } }))

/**
 * `SafeAreaProvider` draws no children until it has metrics, and no native side measures them in a
 * test.
 */
const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
}

const pressed = ['button', 'link', 'tab', 'checkbox', 'switch'] as const

// A browser draws the same gallery with parts of its own.
test.each(Object.entries(pages))(
  'phones draw all of %s and what opens from it, and name its buttons',
  async (_, page) => {
    // One spy covers all examples of the page, so an error logged during a press or an unmount
    // also fails the test at its end.
    const complaints = jest.spyOn(console, 'error')
    jest.spyOn(alert, 'show').mockResolvedValue(0)
    for (const Example of Object.values(page)) {
      await render(
        <GestureHandlerRootView>
          <SafeAreaProvider initialMetrics={phone}>
            <View testID="widget">
              <Example />
            </View>
          </SafeAreaProvider>
        </GestureHandlerRootView>,
      )
      // Lets promises such as the mocked permission read settle inside `act`, so that the checks
      // see what is drawn after them.
      await act(() => new Promise((resolve) => setTimeout(resolve)))
      expect(screen.getByTestId('widget')).not.toBeEmptyElement()
      for (const button of pressed.flatMap((role) => screen.queryAllByRole(role))) {
        expect(button).toHaveAccessibleName()
      }
      // Matches "Info" and "Open menu", but not "Open actions".
      const openers = screen.queryAllByRole('button', { name: /^(Info|Open (?!actions))/ })
      const choices = screen.queryAllByRole('button', { expanded: false })
      // A collapsed "Open menu" button is in both lists; the set keeps it from being pressed
      // twice, which could close it again.
      for (const opener of new Set([...openers, ...choices])) await fireEvent.press(opener)
      await screen.unmount()
    }
    expect(complaints).not.toHaveBeenCalled()
  },
)

test.each([
  ['ios', 'button'],
  ['android', 'tab'],
] as const)('%s reads a tab as a %s', async (system, role) => {
  const { restore } = jest.replaceProperty(Platform, 'OS', system)
  await render(<Touchable role="tab" />)
  // Restored before the check, so that a failure can't leave the changed system to later tests.
  restore()
  expect(screen.getByRole(role)).toBeOnTheScreen()
})

test.each([
  ['ios', 'User Name, Ann Lee', undefined],
  ['android', 'User Name', 'Ann Lee'],
] as const)('%s reads a text behind its own accessible name', async (system, name, value) => {
  const { restore } = jest.replaceProperty(Platform, 'OS', system)
  await render(
    <>
      <Text accessibilityLabel="User Name">Ann Lee</Text>
      <Text accessibilityLabel="User Name" accessibilityValue={{ text: 'Ann Lee' }}>
        Name: <Text>Ann Lee</Text>
      </Text>
    </>,
  )
  restore()
  const texts = screen.getAllByLabelText(/^User Name/)
  expect(texts).toHaveLength(2)
  for (const text of texts) expect(text).toHaveAccessibleName(name)
  // The first text is given no value, so what is found here comes from its children. On iOS the
  // value is part of the name instead.
  expect(texts[0]?.props.accessibilityValue?.text).toBe(value)
})
