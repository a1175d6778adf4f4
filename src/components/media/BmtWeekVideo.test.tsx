import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { BmtWeekVideo } from '#/components/media/BmtWeekVideo'
import { type LifecycleState, lifecycle } from '#/platform/lifecycle'
import { startStore } from '#/testing/store'
import { token } from '#/testing/token'

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))

const player = () => screen.getByLabelText('Video', { includeHiddenElements: true })
const play = () => fireEvent.press(screen.getByRole('button', { name: 'Play video' }))
const startOf = () => /start: (\d+)/.exec(player().props.source.html)?.[1]
const post = (data: string) =>
  fireEvent(player(), 'message', {
    nativeEvent: { data, url: player().props.source.baseUrl },
  })

const openPage = (store: ReturnType<typeof startStore>['store']) =>
  render(
    <Provider store={store}>
      <BmtWeekVideo video="film" />
    </Provider>,
  )

test('a video goes on where the player was removed, and begins anew after its end', async () => {
  const { store } = startStore()
  await openPage(store)
  await play()
  expect(startOf()).toBe('0')
  const removals = [
    () => fireEvent(player(), 'contentProcessDidTerminate'),
    () => fireEvent(player(), 'renderProcessGone'),
    () => post('VIDEO_FAILED'),
    async () => {
      await screen.unmount()
      await openPage(store)
    },
  ]
  for (const [at, remove] of removals.entries()) {
    await post('VIDEO_PLAYING')
    await post(`VIDEO_POSITION ${60 + at}`)
    await remove()
    await play()
    expect(startOf()).toBe(String(60 + at))
  }
  await post('VIDEO_ENDED')
  await play()
  expect(startOf()).toBe('0')

  await post('VIDEO_POSITION 90')
  await post('VIDEO_FAILED')
  const payload = { token: token(60), refreshToken: token(60) }
  await act(() => store.dispatch({ type: 'LOGIN_LOCAL_SUCCESS', payload }))
  // Another user has not seen what comes before.
  await play()
  expect(startOf()).toBe('0')
})

test.each([
  ['still loads', 'VIDEO_POSITION 0', false],
  ['plays', 'VIDEO_PLAYING', true],
  ['waits for a touch of the player', 'VIDEO_BLOCKED', true],
])('when the app is left, a video that %s stays after %s: %s', async (_, message, isShown) => {
  let setLifecycle: (state: LifecycleState) => void = () => {}
  jest.spyOn(lifecycle, 'watch').mockImplementation((listener) => {
    setLifecycle = listener
    return () => {}
  })
  await openPage(startStore().store)
  await play()
  await post(message)
  await act(() => setLifecycle('background'))
  expect(screen.queryByLabelText('Video') !== null).toBe(isShown)
  expect(screen.queryByRole('button', { name: 'Play video' }) === null).toBe(isShown)
})
