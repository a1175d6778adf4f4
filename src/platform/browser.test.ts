import { openBrowserAsync } from 'expo-web-browser'
import { browser } from '#/platform/browser'

jest.mock('expo-web-browser', () => ({
  WebBrowserResultType: { LOCKED: 'locked' },
  openBrowserAsync: jest.fn(async () => ({ type: 'opened' })),
}))

test.each([
  ['Https://Site.test/Page', 'https://Site.test/Page'],
  ['HTTP://site.test/?to=Https://A', 'http://site.test/?to=Https://A'],
])('%s is opened with a small scheme', async (url, expected) => {
  await browser.open(url)
  expect(openBrowserAsync).toHaveBeenLastCalledWith(expected)
})
