import { createNavigationContainerRef } from '@react-navigation/core'
import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Overlay } from '#/components/dialogs/Overlay'
import { DatePicker } from '#/components/form/DatePicker'
import { Select } from '#/components/form/Select'
import { createBareStack } from '#/testing/createBareStack'

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
}

const onChange = jest.fn()
const RegionSelect = () => (
  <Select
    label="Region"
    items={[{ label: 'Pacific', value: 1 }]}
    value={null}
    onValueChange={onChange}
  />
)
const DayPicker = () => <DatePicker label="Day" onDateChange={onChange} />

// A tapped notification can open another screen, also in another tab.
test.each([
  ['options', 'Region', RegionSelect],
  ['dates', 'Day', DayPicker],
])('the wheel of %s closes without a choice when its screen is left', async (_, label, Field) => {
  const Stack = createBareStack()
  const navigation = createNavigationContainerRef<{ Other: undefined }>()
  await render(
    <SafeAreaProvider initialMetrics={phone}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Form" component={Field} />
          <Stack.Screen name="Other">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  )
  await fireEvent.press(screen.getByRole('button', { name: label }))
  expect(screen.getByText('Done')).toBeOnTheScreen()
  await act(async () => navigation.navigate('Other'))
  expect(screen.queryByText('Done')).toBeNull()
  expect(onChange).not.toHaveBeenCalled()
})

// iPhones can leave an invisible layer behind when a modal and another one within it close at once.
test('within an overlay, the wheel opens without a modal of its own', async () => {
  await render(
    <Overlay label="Sheet" onClose={() => undefined}>
      <RegionSelect />
    </Overlay>,
  )
  await fireEvent.press(screen.getByRole('button', { name: 'Region' }))
  const around = []
  for (let view = screen.getByText('Done').parent; view; view = view.parent) around.push(view.type)
  expect(around.filter((type) => type === 'Modal')).toHaveLength(1)
  await fireEvent.press(screen.getByText('Done'))
  expect(screen.queryByText('Done')).toBeNull()
})
