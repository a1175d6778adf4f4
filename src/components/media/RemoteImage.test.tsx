/*
 * Renders two pictures under one store, makes one of them fail, then takes the store offline and
 * online to see which is replaced.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { RemoteImage } from '#/components/media/RemoteImage'
import { commonActions } from '#/core/common/actions'
import { startStore } from '#/testing/store'

test('only a picture that failed is loaded anew once the network is back', async () => {
  const { store } = startStore()
  await render(
    <Provider store={store}>
      <RemoteImage testID="missing" source="https://pictures.test/1" />
      <RemoteImage testID="there" source="https://pictures.test/2" />
    </Provider>,
  )
  // Kept to compare by identity: a new key on the Image mounts a new element, so toBe tells a
  // reload from a mere redraw.
  const missing = screen.getByTestId('missing')
  const there = screen.getByTestId('there')
  await fireEvent(missing, 'error', { nativeEvent: { error: 'No connection' } })
  await act(async () => store.dispatch({ type: commonActions.OFFLINE }))
  expect(screen.getByTestId('missing')).toBe(missing)
  await act(async () => store.dispatch({ type: commonActions.ONLINE }))
  expect(screen.getByTestId('missing')).not.toBe(missing)
  expect(screen.getByTestId('there')).toBe(there)
})
