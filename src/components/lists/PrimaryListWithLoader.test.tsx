/*
 * Takes one mounted list through a whole reload by changing its props, as a parent would: pulled,
 * loading, loaded.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { PrimaryListWithLoader } from '#/components/lists/PrimaryListWithLoader'

const list = (data: string[], isLoading: boolean, onReload?: () => void) => (
  <PrimaryListWithLoader
    testID="list"
    data={data}
    isLoading={isLoading}
    onUserRequestedReload={onReload}
    keyExtractor={(name) => name}
    renderItem={({ item }) => <Text>{item}</Text>}
  />
)

test('shows placeholders from the pull until the reload has ended', async () => {
  const onReload = jest.fn()
  await render(list(['Old'], false, onReload))
  await fireEvent(screen.getByTestId('list'), 'refresh')
  expect(onReload).toHaveBeenCalledTimes(1)
  // Placeholders replace the single row at once, although `isLoading` is still false.
  expect(screen.getByTestId('list').props.data).toHaveLength(7)
  expect(screen.queryByText('Old')).toBeNull()

  // Loading has begun, so the effect leaves the reload flag set.
  await screen.rerender(list(['Old'], true, onReload))
  expect(screen.queryByText('Old')).toBeNull()
  // Now `isLoading` is false again and the flag is cleared.
  await screen.rerender(list(['New'], false, onReload))
  expect(screen.getByText('New')).toBeTruthy()
})
