import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createStack } from '#/components/navigation/createStack'
import { createTopTabs } from '#/components/navigation/createTopTabs'

const Stack = createStack()
const Tabs = createTopTabs()
const Empty = () => null
const TabsPage = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Left" component={Empty} />
    <Tabs.Screen name="Right" component={Empty} />
  </Tabs.Navigator>
)

test('a swipe that ends after the page was left does not bring the page back', async () => {
  const navigation = createNavigationContainerRef<Record<string, object | undefined>>()
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Tabs" component={TabsPage} />
        <Stack.Screen name="Next" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  const [pager] = screen.container.queryAll(({ type }) => type === 'RNCViewPager')
  await act(async () => navigation.navigate('Next'))
  if (pager) await fireEvent(pager, 'pageSelected', { nativeEvent: { position: 1 } })
  expect(navigation.getCurrentRoute()?.name).toBe('Next')
  await act(async () => navigation.goBack())
  expect(navigation.getCurrentRoute()?.name).toBe('Right')
})
