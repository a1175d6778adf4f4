import { NavigationRouteContext } from '@react-navigation/native'
import { fireEvent, render } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { HeaderShareButton } from '#/components/layout/HeaderShareButton'
import { startStore } from '#/testing/store'

test.each([
  ['CAREER', 'medic', { slug: 'medic' }],
  ['CAREER', undefined, undefined],
  ['EVENT', '7', { event: { id: 7, searchId: 'events_8' } }],
  ['EVENT', '8', { event: { searchId: 'events_8' } }],
  ['EVENT', undefined, undefined],
  ['APP', undefined, { slug: 'medic' }],
] as const)('of the %s on screen it shares %s', async (shareContentType, id, params) => {
  const { store, actions } = startStore({})
  const screen = await render(
    <Provider store={store}>
      <NavigationRouteContext value={{ key: 'page', name: 'Page', params }}>
        <HeaderShareButton shareContentType={shareContentType} />
      </NavigationRouteContext>
    </Provider>,
  )
  await fireEvent.press(screen.getByRole('button', { name: 'Share' }))
  const shared = actions.filter(({ type }) => type === 'SHARE_CONTENT')
  expect(shared).toMatchObject(id ? [{ params: { id, shareContentType } }] : [])
})
