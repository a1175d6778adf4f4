import { act, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, type HostInstance, View } from 'react-native'
import { KeyboardAvoider } from '#/components/layout/KeyboardAvoider'

/** Tests draw nothing: this is where the view lies on the screen. */
function layAt(y: number, height: number) {
  const measured: Pick<HostInstance, 'measureInWindow'> = View.prototype
  jest.spyOn(measured, 'measureInWindow').mockImplementation((tell) => tell(0, y, 390, height))
}

test('what the keyboard covers of a view below a header is left free while it is there', async () => {
  layAt(100, 700)
  await render(<KeyboardAvoider testID="page" />)
  const tell = (event: string, screenY: number) =>
    act(() => DeviceEventEmitter.emit(event, { endCoordinates: { screenY } }))

  await tell('keyboardWillShow', 500)
  expect(screen.getByTestId('page')).toHaveStyle({ paddingBottom: 300 })
  await tell('keyboardWillHide', 844)
  expect(screen.getByTestId('page')).not.toHaveStyle({ paddingBottom: 300 })
})
