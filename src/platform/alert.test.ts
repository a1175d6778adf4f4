import { Alert } from 'react-native'
import { alert } from '#/platform/alert'
import { type LifecycleState, lifecycle } from '#/platform/lifecycle'

test('a dialog that is due in the background waits until the user is back', async () => {
  let setState = (_: LifecycleState) => {}
  jest.spyOn(lifecycle, 'state').mockReturnValue('background')
  jest.spyOn(lifecycle, 'watch').mockImplementation((listener) => {
    setState = listener
    return () => undefined
  })
  const shown = jest
    .spyOn(Alert, 'alert')
    .mockImplementation((_title, _message, buttons) => buttons?.[1]?.onPress?.())

  const pressed = alert.show({ title: 'Leave?', buttons: [{ text: 'No' }, { text: 'Yes' }] })
  setState('inactive')
  await Promise.resolve()
  expect(shown).not.toHaveBeenCalled()
  setState('active')
  expect(await pressed).toBe(1)
})
