import { fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { DateTimePicker } from '#/platform/DateTimePicker'

jest.useFakeTimers({ advanceTimers: true })

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, bottom: 34, left: 0, right: 0 },
}

test('opens on the day of its opening, or on the nearest day that can be picked', async () => {
  const onConfirm = jest.fn()
  const picker = (isVisible: boolean, minimumDate?: Date) => (
    <SafeAreaProvider initialMetrics={phone}>
      <DateTimePicker
        isVisible={isVisible}
        minimumDate={minimumDate}
        onConfirm={onConfirm}
        onCancel={jest.fn()}
      />
    </SafeAreaProvider>
  )
  jest.setSystemTime(new Date(2027, 0, 1, 12))
  await render(picker(false))
  const opened = new Date(2027, 0, 3, 12)
  jest.setSystemTime(opened)
  await screen.rerender(picker(true))
  await fireEvent.press(screen.getByText('Done'))
  expect(onConfirm.mock.lastCall[0].toDateString()).toBe(opened.toDateString())

  await screen.rerender(picker(false))
  const first = new Date(2027, 5, 1)
  await screen.rerender(picker(true, first))
  await fireEvent.press(screen.getByText('Done'))
  expect(onConfirm).toHaveBeenLastCalledWith(first)
})
