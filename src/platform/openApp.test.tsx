import { render } from '@testing-library/react-native'
import { registerRootComponent } from 'expo'
import { useEffect } from 'react'
import { openApp } from '#/platform/openApp'

jest.mock('expo', () => ({ registerRootComponent: jest.fn() }))

const changes: string[] = []

function App() {
  useEffect(() => {
    changes.push('mounted')
    return () => void changes.push('unmounted')
  }, [])
  return null
}

test('the screens of an old window unmount before those of a new one mount', async () => {
  openApp(App)
  const AppWindow = jest.mocked(registerRootComponent).mock.calls[0]?.[0] ?? App
  const old = await render(<AppWindow />)
  await render(<AppWindow />)
  await old.unmount()
  expect(changes).toEqual(['mounted', 'unmounted', 'mounted'])
})
