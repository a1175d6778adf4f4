import { fireEvent, render, screen } from '@testing-library/react-native'
import { TextInput } from '#/platform/TextInput'

test.each([
  ['number-pad', '٤٢۰5', '4205'],
  ['phone-pad', '+१ (९८)', '+1 (98)'],
  ['numeric', '35٫𝟟', '35٫7'],
  ['default', 'room ٤', 'room ٤'],
] as const)('a field with the keyboard "%s" reads %s as %s', async (keyboardType, typed, read) => {
  const change = jest.fn()
  await render(<TextInput testID="field" keyboardType={keyboardType} onChangeText={change} />)
  await fireEvent.changeText(screen.getByTestId('field'), typed)
  expect(change).toHaveBeenCalledWith(read)
})
