import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { OptionPicker } from '#/platform/OptionPicker.android'

test('TalkBack reads a choice list with its choice and what is wrong', async () => {
  const description = { 'aria-invalid': true, 'aria-describedby': 'label' }
  await render(
    <OptionPicker
      accessibilityLabel="Component"
      title="Component Option Picker"
      description={{ ...description, accessibilityHint: 'Component is not valid' }}
      options={[{ label: 'Halvane', value: 'HV' }]}
      value="HV"
      onChange={() => undefined}
    >
      <Text>Halvane</Text>
    </OptionPicker>,
  )
  expect(screen.getByLabelText('Component, Halvane, Component is not valid')).toBeOnTheScreen()
})
