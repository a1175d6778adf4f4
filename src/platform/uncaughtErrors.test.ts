import { uncaughtErrors } from '#/platform/uncaughtErrors'

test.each([
  ['once the error is reported', Promise.resolve(), 0],
  ['after a timeout when reporting hangs', new Promise(() => {}), 2000],
])('a fatal error ends the app %s', async (_, reported, wait) => {
  jest.useFakeTimers()
  const end = jest.fn()
  const setGlobalHandler = jest.fn()
  Object.assign(globalThis, { ErrorUtils: { getGlobalHandler: () => end, setGlobalHandler } })
  uncaughtErrors.watch(() => reported)
  const failure = new Error('No such thing')
  setGlobalHandler.mock.calls[0][0](failure, true)
  expect(end).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(wait)
  expect(end).toHaveBeenCalledWith(failure, true)
})
