import { fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { slices } from '#/app/slices'
import { successType } from '#/core/requests/requestType'
import { NewMessageTray } from '#/messaging/list/NewMessageTray'
import { userActions } from '#/profile/requests'
import { startStore } from '#/testing/store'

const insets = { top: 0, bottom: 0, left: 0, right: 0 }
const metrics = { insets, frame: { x: 0, y: 0, width: 390, height: 844 } }

test('a discarded message does not come back with a correction by the keyboard', async () => {
  const { store } = startStore(slices)
  const user = { id: 'ann', roles: ['recruiter'] }
  store.dispatch({ type: successType(userActions.GET_LOGGED_IN_USER), payload: { user } })
  const tray = (open: boolean) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <NewMessageTray open={open} />
      </Provider>
    </SafeAreaProvider>
  )
  await render(tray(true))
  const field = () => screen.getByLabelText('First Message', { includeHiddenElements: true })
  await fireEvent.changeText(field(), 'Hello tehre')
  await fireEvent.press(screen.getByLabelText('Close New Message Panel'))
  await screen.rerender(tray(false))
  await fireEvent.changeText(field(), 'Hello there')
  expect(field()).toHaveProp('value', '')
})
