import { AppState } from 'react-native'
import { lifecycle } from '#/platform/lifecycle'

const DAY_MS = 24 * 60 * 60 * 1000

afterEach(() => jest.restoreAllMocks())

test('what listens for a return to the app reads dates in the new time zone', () => {
  let zone = 300
  // As Hermes does it: the offsets of the last 32 periods are cached.
  const cache = new Map<number, number>()
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
    const period = Math.floor(this.getTime() / (19 * DAY_MS))
    const offset = cache.get(period) ?? zone
    cache.delete(period)
    cache.set(period, offset)
    const [oldest] = cache.keys()
    if (cache.size > 32 && oldest !== undefined) cache.delete(oldest)
    return offset
  })
  const read = jest.fn(() => new Date(2027, 0, 3).getTimezoneOffset())
  lifecycle.watch(read)
  const returnToApp = () => {
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('active')
  }
  for (zone of [300, -540, 300]) returnToApp()
  expect(read.mock.results.map(({ value }) => value)).toEqual([300, -540, 300])
})
