import { act, render, screen } from '@testing-library/react-native'
import { StatusBarScreen } from '#/platform/StatusBarScreen'
import { statusBar } from '#/platform/statusBar'

test('iPhones get the look of the status bar from the screen around the navigators', async () => {
  await render(<StatusBarScreen>{null}</StatusBarScreen>)
  for (const content of ['dark', 'light'] as const) {
    await act(async () => statusBar.show(content, ''))
    expect(screen.toJSON()).toMatchObject({ children: [{ props: { statusBarStyle: content } }] })
  }
})
