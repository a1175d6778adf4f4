import { render, screen } from '@testing-library/react-native'
import { WebPage } from '#/platform/WebPage'

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))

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
