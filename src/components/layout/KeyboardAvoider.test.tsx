import { act, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, type HostInstance, StyleSheet, View } from 'react-native'
import { KeyboardAvoider } from '#/components/layout/KeyboardAvoider'

/** Tests have no layout: this is the measured frame of the view. */
function layAt(y: number, height: number) {
  const measured: Pick<HostInstance, 'measureInWindow'> = View.prototype
  jest.spyOn(measured, 'measureInWindow').mockImplementation((tell) => tell(0, y, 390, height))
}

test.each([
  ['a view below a header', 100, 300],
  ['a tray that has yet to slide in', 844, undefined],
])('what the keyboard covers of %s is left free while it is there', async (_, y, covered) => {
  layAt(y, 700)
  await render(<KeyboardAvoider testID="page" />)
  const tell = (event: string, screenY: number) =>
    act(() => DeviceEventEmitter.emit(event, { endCoordinates: { screenY } }))
  const room = () => StyleSheet.flatten(screen.getByTestId('page').props.style)?.paddingBottom

  await tell('keyboardWillShow', 500)
  expect(room()).toBe(covered)
  await tell('keyboardWillHide', 844)
  expect(room()).toBeUndefined()
})
