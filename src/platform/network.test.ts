import { NativeModules } from 'react-native'
import { network } from '#/platform/network'

test('a phone tells of its network without asking anybody', async () => {
  const state = { type: 'wifi', isConnected: true }
  jest.spyOn(NativeModules.RNCNetInfo, 'getCurrentState').mockResolvedValue(state)
  const ask = jest.spyOn(globalThis, 'fetch').mockResolvedValue({ status: 204 } as Response)
  const told = jest.fn()
  network.watch(told)
  await new Promise(setImmediate)
  expect(told).toHaveBeenCalledWith({ type: 'wifi' })
  expect(ask).not.toHaveBeenCalled()
})
