import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { WebPage } from '#/platform/WebPage'

jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({}))

test.each([
  ['https://games.test/x', true],
  ['HTTPS://games.test', true],
  ['https:/games.test/x', false],
  ['https://?x', false],
  ['', false],
])('the page at "%s" is opened: %s', async (url, isOpened) => {
  await render(<WebPage title="Game" url={url} />)
  const { source } = screen.getByLabelText('Game').props
  expect(source).toEqual(isOpened ? { uri: url } : { html: '', baseUrl: '' })
})

test('a page that could not be loaded is loaded again by its error view', async () => {
  await render(
    <WebPage
      title="Game"
      url="https://games.test"
      renderError={(retry) => <Text onPress={retry}>Try Again</Text>}
    />,
  )
  jest.spyOn(console, 'warn').mockImplementation()
  await fireEvent(screen.getByLabelText('Game'), 'loadingError', {
    nativeEvent: { domain: 'NSURLErrorDomain', code: -1009, description: 'offline' },
    persist() {},
    isDefaultPrevented: () => false,
  })
  await fireEvent.press(screen.getByText('Try Again'))
  expect(screen.queryByText('Try Again')).toBeNull()
})
