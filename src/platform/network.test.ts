import { NativeModules } from 'react-native'
import { network } from '#/platform/network'

test('the network state is read without a request to a server', async () => {
  const state = { type: 'wifi', isConnected: true }
  jest.spyOn(NativeModules.RNCNetInfo, 'getCurrentState').mockResolvedValue(state)
  const fetch = jest.spyOn(globalThis, 'fetch').mockResolvedValue({ status: 204 } as Response)
  const listener = jest.fn()
  network.watch(listener)
  await new Promise(setImmediate)
  expect(listener).toHaveBeenCalledWith({ type: 'wifi' })
  expect(fetch).not.toHaveBeenCalled()
})
