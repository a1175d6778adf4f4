import { fireEvent, render, screen } from '@testing-library/react-native'
import { ScrollView } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { CollapsibleTabHeader } from '#/components/layout/CollapsibleTabHeader'
import { useNavigationProps } from '#/components/layout/NavigationProps'

const Tab = () => <ScrollView testID="tab" {...useNavigationProps()} />

test('a drag that only ends at the top of a list opens a folded header', async () => {
  const onHeaderOpen = jest.fn()
  const onHeaderClose = jest.fn()
  await render(
    <CollapsibleTabHeader NavigationView={Tab} {...{ onHeaderOpen, onHeaderClose }}>
      {null}
    </CollapsibleTabHeader>,
    { wrapper: GestureHandlerRootView },
  )
  const report = (event: string, y: number) =>
    fireEvent(screen.getByTestId('tab'), event, { nativeEvent: { contentOffset: { x: 0, y } } })

  await report('scrollBeginDrag', 0)
  await report('scroll', 40)
  expect(onHeaderClose).toHaveBeenCalledTimes(1)
  // The rest of the drag that closed it.
  await report('scrollEndDrag', 0)
  await report('scrollBeginDrag', 40)
  await report('scrollEndDrag', 40)
  expect(onHeaderOpen).not.toHaveBeenCalled()
  await report('scrollBeginDrag', 0)
  await report('scrollEndDrag', 0)
  expect(onHeaderOpen).toHaveBeenCalledTimes(1)
})
